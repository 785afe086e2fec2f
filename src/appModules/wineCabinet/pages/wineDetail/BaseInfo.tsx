import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TemplatePictures } from '@/appModules/cabinetShared/components/wineDetail/TemplatePictures';
import { WinePropertyRow } from '@/appModules/cabinetShared/components/wineDetail/WinePropertyRow';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { FooterRequestStateView } from '../../components/cabinetComponents';
import { WinePicture } from '../../components/WinePicture';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { RequestState } from '../../constants/enums';
import type { CabinetProductModel } from '../../store/api/records';

interface Props {
  wine: CabinetProductModel;
  requestState: RequestState;
  onReload: () => void;
  onShowImages: (images: string[]) => void;
}

type Property = [label: string, value?: string | null];

const { isNullStr, isEmptyObj } = ExtraUtil;
const filled = (properties: Property[]) =>
  properties.filter(([, value]) => !isNullStr(value) && !isEmptyObj(value));

/** The first tab of a catalogue wine. */
export const ProductBaseInfo = ({ wine, onShowImages, ...request }: Props) => {
  const { width } = useWindowDimensions();
  const cells = filled([
    ['类 型', wine.category],
    ['容 量', wine.capacity],
    ['年产量', wine.annualOutput],
    ['酒精度', wine.alcoholicStrength],
    ['适饮温度', wine.tasteTempe],
    ['整 箱', wine.packManner],
  ]);
  const rows = filled([
    ['酒 庄', wine.chateau],
    ['级 别', wine.rank],
    ['产 区', wine.areas],
    ['葡萄品种', wine.grapeVarietys],
  ]);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Heading wine={wine} onShowImages={onShowImages} isSelectable />
      {!isNullStr(wine.pfhj) && (
        <View style={styles.line}>
          <Text style={styles.label}>评 分</Text>
          <Text style={styles.value}>{wine.pfhj}</Text>
        </View>
      )}
      {request.requestState === RequestState.SUCCESS && !isNullStr(wine.price) && (
        <View style={styles.line}>
          <Price title={wine.priceTitle || '澄醴阁会员商城价'} price={wine.price} />
        </View>
      )}
      <StateAndPosition wine={wine} {...request} />
      <View style={styles.grid}>
        {[...cells, ...rows].map(([label, value], index) => {
          const isPaired = index < cells.length - (cells.length % 2);
          return (
            <View key={label} style={[styles.cell, isPaired && styles.half]}>
              <Text style={[styles.label, styles.cellLabel]}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          );
        })}
      </View>
      {!isNullStr(wine.summary) && (
        <>
          <Text style={styles.section}>酒款综述</Text>
          <Text style={styles.summary}>{wine.summary}</Text>
        </>
      )}
      {!!wine.pTempls?.length && (
        <View style={styles.pictures}>
          {!!wine.IsWine && <Text style={styles.section}>图文详情</Text>}
          <TemplatePictures
            templates={wine.pTempls}
            width={width}
            spinnerColor={Colors.whiteD1}
            onPress={onShowImages}
          />
        </View>
      )}
    </ScrollView>
  );
};

/** The page of a wine that the user has described. */
export const CustomProductBaseInfo = ({ wine, onShowImages, ...request }: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Heading wine={wine} onShowImages={onShowImages} />
    <View style={styles.line}>
      {/^\s*[+-]?\d/.test(String(wine.price)) && (
        <View style={styles.part}>
          <Price title={wine.priceTitle || '藏酒价'} price={wine.price} />
        </View>
      )}
      <View style={styles.part}>
        <Text style={styles.label}>{wine.shopTimeTitle || '藏酒时间'}</Text>
        <Text style={styles.value}>{wine.shopTime}</Text>
      </View>
    </View>
    <StateAndPosition wine={wine} {...request} />
    <WinePropertyRow theme={cabinetTheme} icon="icon-bottle" label="类型" value={wine.category} />
    <WinePropertyRow theme={cabinetTheme} icon="icon-winery" label="酒庄" value={wine.chateau} />
    <WinePropertyRow theme={cabinetTheme} icon="icon-globe" label="产区" value={wine.areas} />
    <WinePropertyRow theme={cabinetTheme} icon="icon-grape" label="品种" value={wine.grapeVarietys} />
  </ScrollView>
);

const Heading = ({
  wine,
  onShowImages,
  isSelectable,
}: Pick<Props, 'wine' | 'onShowImages'> & { isSelectable?: boolean }) => (
  <>
    <Button
      label="酒款图片"
      guard="main"
      activeOpacity={1}
      style={styles.pictureBox}
      onPress={() => wine.wineLogo && onShowImages([wine.wineLogo])}
    >
      <WinePicture uri={wine.wineLogo} style={styles.picture} />
    </Button>
    {!isNullStr(wine.chineseName) && (
      <Text style={styles.name} selectable={isSelectable}>
        {wine.chineseName}
      </Text>
    )}
    {!isNullStr(wine.foreignName) && (
      <Text style={styles.foreignName} selectable={isSelectable}>
        {wine.foreignName}
      </Text>
    )}
  </>
);

const Price = ({ title, price }: { title: string; price: CabinetProductModel['price'] }) => (
  <>
    <Text style={styles.label}>{title}</Text>
    <Text style={styles.price}>¥{price}</Text>
  </>
);

const StateAndPosition = ({ wine, requestState, onReload }: Omit<Props, 'onShowImages'>) => (
  <>
    <FooterRequestStateView state={requestState} style={styles.state} onReload={onReload} />
    {!isNullStr(wine.positionStr) && (
      <View style={styles.position}>
        <WinePropertyRow
          theme={cabinetTheme}
          icon="icon-location"
          label="存储位置"
          value={wine.positionStr}
        />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  page: { paddingBottom: 15 },
  pictureBox: { height: 300, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 280, height: 280 },
  name: { paddingHorizontal: 15, paddingTop: 6, fontSize: 17, fontWeight: 'bold', color: Colors.whiteD1 },
  foreignName: { paddingHorizontal: 15, paddingTop: 5, fontSize: 13, color: Colors.gray78 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8, paddingHorizontal: 15, paddingTop: 12 },
  part: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  label: { fontSize: 13, color: Colors.gray78 },
  value: { flexShrink: 1, fontSize: 13, color: Colors.whiteD1 },
  price: { fontSize: 20, color: Colors.gold },
  state: { marginTop: 15 },
  position: { marginTop: 15, backgroundColor: Colors.balck15 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 15, marginTop: 5 },
  cell: {
    width: '100%',
    flexDirection: 'row',
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.black222,
  },
  half: { width: '50%' },
  cellLabel: { width: 66 },
  section: { padding: 15, fontSize: 15, fontWeight: 'bold', color: Colors.whiteD1 },
  summary: { paddingHorizontal: 15, fontSize: 14, lineHeight: 23, color: Colors.blackaaa },
  pictures: { marginTop: 15, borderTopWidth: 8, borderTopColor: Colors.balck15 },
});
