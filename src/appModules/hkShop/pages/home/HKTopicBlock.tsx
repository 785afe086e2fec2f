import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { ColorInfo, ListProductItem, PushType } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import type { HKPushBlock } from '../../store/home/types';
import { BlockHeader } from './BlockHeader';
import { blockProducts, blockTarget } from './homeRules';

/** A titled block of products in two columns. */
export const HKTopicBlock = memo(({ data, navigation }: { data: HKPushBlock; navigation: HKNavigation }) => {
  const { width } = useWindowDimensions();
  const products = blockProducts(data);
  if (!products) return null;
  const onPressTopicItemJump = () => navigation.open(blockTarget(data));
  return (
    <View>
      <BlockHeader {...data} horizontal={false} onShowMore={onPressTopicItemJump} />
      {data.pushType === PushType.topicProductItems && !!data.appPicUrl && (
        <Button
          style={styles.banner}
          label={data.name ?? undefined}
          activeOpacity={1}
          guard="hk"
          onPress={onPressTopicItemJump}
        >
          <Picture source={data.appPicUrl} fit="contain" style={{ height: width * 0.31 }} />
        </Button>
      )}
      {ArrayUtil.chunkArray(products, 2).map((pair, row) => (
        <View key={row} style={styles.row}>
          {pair.map((product, column) => (
            // The card grows to the height of its row, but must not fill a row that it has to itself.
            <View key={column}>
              <ListProductItem data={product} navigation={navigation} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  banner: { marginTop: 6, marginHorizontal: 6, backgroundColor: ColorInfo.white },
  row: { flexDirection: 'row' },
});
