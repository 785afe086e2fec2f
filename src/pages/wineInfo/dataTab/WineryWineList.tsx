import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { WineryWineRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { WinePicture } from '../WinePicture';

export interface WineryWineLinks {
  onOpenWine(wine: WineryWineRecord): void;
  onOpenProduct(wine: WineryWineRecord): void;
}

export const WineryWineList = ({ data, ...links }: WineryWineLinks & { data: WineryWineRecord[] }) => (
  <View>
    {data.map((wine, key) => (
      <WineryWineItem key={key} wine={wine} {...links} />
    ))}
    {data.length === 0 && (
      <View style={styles.empty}>
        <Iconfont name="icon-wines" size={48} color={CommonStyle.grayC8} />
        <Text style={styles.detail}>暂无相关酒款信息</Text>
      </View>
    )}
  </View>
);

const WineryWineItem = ({
  wine,
  onOpenWine,
  onOpenProduct,
}: WineryWineLinks & { wine: WineryWineRecord }) => (
  <View style={styles.item}>
    <Button guard="main" disabled={!wine.id} style={styles.row} onPress={() => onOpenWine(wine)}>
      <WinePicture uri={wine.cover} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{wine.cname}</Text>
        <Text style={styles.detail}>{wine.fname}</Text>
        {!!wine.areaName && <Text style={styles.detail}>{`产区：${wine.areaName}`}</Text>}
        {!!wine.grapeName && <Text style={styles.detail}>{`酿酒葡萄：${wine.grapeName}`}</Text>}
      </View>
    </Button>
    {!!wine.productShopUrl && (
      <Button guard="main" style={styles.pill} onPress={() => onOpenProduct(wine)}>
        <Text style={styles.pillText}>澄醴阁网商城有售</Text>
        <Iconfont name="icon-play" size={12} color={CommonStyle.white} />
      </Button>
    )}
  </View>
);

const PICTURE_SIZE = 86;

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 10, padding: 20 },
  item: {
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: CommonStyle.lineColor,
  },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 15, color: CommonStyle.black3 },
  detail: { fontSize: 12, color: CommonStyle.black6 },
  pill: {
    alignSelf: 'flex-start',
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginLeft: PICTURE_SIZE + 10,
    marginTop: 6,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: CommonStyle.bgred,
  },
  pillText: { fontSize: 12, color: CommonStyle.white },
});
