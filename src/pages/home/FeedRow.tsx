import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { ProductGridList } from '@/components/product/ProductGridList';
import { ListFooter } from '@/components/screen/ListFooter';
import { Picture } from '@/components/ui/Picture';
import { UrlUtil } from '@/config/UrlUtil';
import { FooterRequestState } from '@/constants/enums';
import type { RecommendBlockModel } from '@/store/mainPage/records';
import type { IndexTopicCategoryModel, ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { FeedItem } from './feedItems';
import type { HomeTaps } from './HomeTaps';
import { hasConsent, useHomeStore } from './homeStores';
import { SectionTitle } from './SectionTitle';
import { WideProduct } from './WideProduct';
import { KnowledgeCategoryGrid } from './widgets/KnowledgeCategoryGrid';
import { TopicItem, topicTag } from './widgets/TopicItem';
import { WineWeekRecommend } from './widgets/WineWeekRecommend';

export const FeedRow = ({ item, taps }: { item: FeedItem; taps: HomeTaps }) => {
  switch (item.kind) {
    case 'topic':
      return <TopicItem data={item.topic} customNavigate={taps.customNavigateNoDoublePress} />;
    case 'topicProducts':
      return <TopicProducts topic={item.topic} products={item.products} taps={taps} />;
    case 'recommend':
      return <RecommendHead block={item.block} taps={taps} />;
    case 'recommendProduct':
      return (
        <WideProduct
          item={item.product}
          index={item.index}
          sumLength={item.sumLength}
          moduleName={item.block.Title}
          pageCodeTag={recommendTag}
          TrackValue={item.block.TrackValue}
          taps={taps}
        />
      );
    case 'articleHeader':
      return <ArticleHeader />;
    case 'article':
      return <WineWeekRecommend data={[item.article]} customNavigate={taps.customNavigateNoDoublePress} />;
  }
};

interface TopicProductsProps {
  topic: IndexTopicCategoryModel;
  products: ProductItemModel[];
  taps: HomeTaps;
}

const TopicProducts = ({ topic, products, taps }: TopicProductsProps) => {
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
        customNavigate={taps.customNavigateNoDoublePress}
      />
    </View>
  );
};

const recommendTag = 'tuijianRecommend/';

const RecommendHead = ({ block, taps }: { block: RecommendBlockModel; taps: HomeTaps }) => {
  const width = useWindowDimensions().width - 20;
  const { Title, ShowMore, MoreUrl, Pic } = block;
  const openMore = () =>
    taps.customNavigate(
      'WebViewPage',
      { url: MoreUrl, title: Title || '', showNavBar: true },
      { traceRoute: recommendTag, remark: Title },
    );
  return (
    <View style={styles.section}>
      <SectionTitle title={Title} openMore={ShowMore ? openMore : undefined} />
      {Pic && ExtraUtil.isHttpImgUrl(Pic) && (
        <TouchableOpacity disabled={ExtraUtil.isNullStr(MoreUrl)} activeOpacity={0.8} onPress={openMore}>
          <Picture
            source={Pic}
            placeholderColor={CommonStyle.white}
            style={[styles.recommendPicture, { width, height: 0.4667 * width }]}
          />
        </TouchableOpacity>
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
  reload: () => void;
  taps: HomeTaps;
}

export const FeedFooter = ({ showFoot, reload, taps }: FooterProps) => {
  const isAccepted = useHomeStore(hasConsent);
  if (showFoot === FooterRequestState.NO_MORE_DATA)
    return <KnowledgeCategoryGrid customNavigate={taps.customNavigateNoDoublePress} />;
  if (!isAccepted && showFoot === FooterRequestState.INITIAL) return null;
  return <ListFooter showFoot={showFoot} refreshData={reload} showNoDataTip />;
};

const styles = StyleSheet.create({
  section: { marginHorizontal: 10 },
  topicProducts: { marginLeft: 10, marginRight: 4 },
  recommendPicture: { marginBottom: 6 },
  articleHeader: { marginTop: 9 },
  banner: { marginBottom: 10, borderRadius: 6 },
});
