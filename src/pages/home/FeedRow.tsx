import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductGridList } from '@/components/product/ProductGridList';
import { SectionTitle } from '@/components/product/SectionTitle';
import { ListFooter } from '@/components/screen/ListFooter';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { UrlUtil } from '@/config/UrlUtil';
import { FooterRequestState } from '@/constants/enums';
import type { RecommendBlockModel } from '@/store/mainPage/records';
import type { IndexTopicCategoryModel, ProductItemModel } from '@/store/productList/records';
import { selectHasConsent, useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { FeedItem } from './feedItems';
import type { HomeNavigator } from './homeNavigator';
import { WideProduct } from './WideProduct';
import { KnowledgeCategoryGrid } from './widgets/KnowledgeCategoryGrid';
import { TopicItem, topicTag } from './widgets/TopicItem';
import { WineWeekRecommend } from './widgets/WineWeekRecommend';

export const FeedRow = ({ item, nav }: { item: FeedItem; nav: HomeNavigator }) => {
  switch (item.kind) {
    case 'topic':
      return <TopicItem data={item.topic} customNavigate={nav.navigate} />;
    case 'topicProducts':
      return <TopicProducts topic={item.topic} products={item.products} nav={nav} />;
    case 'recommend':
      return <RecommendHead block={item.block} nav={nav} />;
    case 'recommendProduct':
      return (
        <WideProduct
          item={item.product}
          index={item.index}
          sumLength={item.sumLength}
          moduleName={item.block.Title}
          pageCodeTag={recommendTag}
          TrackValue={item.block.TrackValue}
          nav={nav}
        />
      );
    case 'articleHeader':
      return <ArticleHeader />;
    case 'article':
      return <WineWeekRecommend data={[item.article]} customNavigate={nav.navigate} />;
  }
};

interface TopicProductsProps {
  topic: IndexTopicCategoryModel;
  products: ProductItemModel[];
  nav: HomeNavigator;
}

const TopicProducts = ({ topic, products, nav }: TopicProductsProps) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.topicProducts}>
      <ProductGridList
        data={products}
        productsStyle={null}
        productWidth={(width - 20 - 6) / 2}
        separatorHeight={6}
        productBorderRadius={0}
        priceTextFontIsBold
        pageCodeTag={topicTag(topic)}
        customNavigate={nav.navigate}
      />
    </View>
  );
};

const recommendTag = 'tuijianRecommend/';

const RecommendHead = ({ block, nav }: { block: RecommendBlockModel; nav: HomeNavigator }) => {
  const width = useWindowDimensions().width - 20;
  const { Title, ShowMore, MoreUrl, Pic } = block;
  const openMore = () =>
    nav.navigate(
      'WebViewPage',
      { url: MoreUrl, title: Title || '', showNavBar: true },
      { traceRoute: recommendTag, remark: Title },
    );
  return (
    <View style={styles.section}>
      <SectionTitle title={Title} openMore={ShowMore ? openMore : undefined} />
      {Pic && ExtraUtil.isHttpImgUrl(Pic) && (
        <Button guard="main" disabled={ExtraUtil.isNullStr(MoreUrl)} onPress={openMore}>
          <Picture
            source={Pic}
            placeholderColor={CommonStyle.white}
            style={[styles.recommendPicture, { width, height: 0.4667 * width }]}
          />
        </Button>
      )}
    </View>
  );
};

const ArticleHeader = () => {
  const width = useWindowDimensions().width - 20;
  return (
    <View style={[styles.section, styles.articleHeader]}>
      <Picture
        source={`${UrlUtil.getImageResourceBaseUrl()}/actimg/mingzhuanghuicui.png`}
        fit="contain"
        placeholderColor="transparent"
        alwaysReload
        style={[styles.banner, { width, height: width / 9.25 }]}
      />
      <SectionTitle title="名庄荟萃" />
    </View>
  );
};

interface FooterProps {
  showFoot: FooterRequestState;
  retry: () => void;
  nav: HomeNavigator;
}

export const FeedFooter = ({ showFoot, retry, nav }: FooterProps) => {
  const hasConsent = useAppSelector(selectHasConsent);
  if (showFoot === FooterRequestState.NO_MORE_DATA)
    return (
      <View style={styles.end}>
        <KnowledgeCategoryGrid customNavigate={nav.navigate} />
      </View>
    );
  if (!hasConsent) return null;
  return <ListFooter showFoot={showFoot} refreshData={retry} showNoDataTip />;
};

const styles = StyleSheet.create({
  section: { marginHorizontal: 10 },
  topicProducts: { marginLeft: 10, marginRight: 4 },
  recommendPicture: { marginBottom: 6 },
  articleHeader: { marginTop: 9 },
  banner: { marginBottom: 10, borderRadius: 6 },
  // Room for the floating buttons.
  end: { paddingBottom: 200 },
});
