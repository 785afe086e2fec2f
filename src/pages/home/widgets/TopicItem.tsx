import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SectionTitle } from '@/components/product/SectionTitle';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { IndexTopicCategoryModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  data: IndexTopicCategoryModel;
  customNavigate: CustomNavigate;
}

export const topicTag = ({ id }: IndexTopicCategoryModel) => `TopicItem/${id}/`;

/** The header of a series; its first wines follow as rows of the feed. */
export const TopicItem = ({ data, customNavigate }: Props) => {
  const width = useWindowDimensions().width - 20;
  const { id, productType, showWhiteWine, Title, ProductCount, AdPictureUrl } = data;
  const open = () =>
    customNavigate(
      'TopicProductList',
      { productType, id, showWhiteWine },
      { traceRoute: topicTag(data), remark: '点击主页面系列主题更多' },
    );
  return (
    <View style={styles.block}>
      <SectionTitle
        title={
          <>
            {Title}
            {ProductCount > 0 && <Text style={styles.count}> ({ProductCount}款)</Text>}
          </>
        }
        openMore={open}
      />
      {!ExtraUtil.isNullStr(AdPictureUrl) && (
        <Button guard="main" label={Title} onPress={open}>
          <Picture
            source={AdPictureUrl}
            fit="contain"
            placeholderColor={CommonStyle.white}
            style={[styles.advert, { width, height: 0.316 * width }]}
          />
        </Button>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { marginHorizontal: 10 },
  count: { fontSize: 12, fontWeight: 'normal' },
  advert: { marginBottom: 6, backgroundColor: CommonStyle.white },
});
