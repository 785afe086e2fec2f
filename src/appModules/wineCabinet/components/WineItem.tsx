import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';
import type { CabinetNavigation } from '../params';
import type { WineSummary } from '../store/api/records';
import { openWine } from '../utils/openWine';
import { WinePicture } from './WinePicture';

interface Props {
  item: WineSummary;
  /** Where a tap opens the wine. */
  customNavigation?: Pick<CabinetNavigation, 'navigate'>;
  priceVisible?: boolean;
  wineCountVisible?: boolean;
  /** A tap opens nothing while the list is being edited. */
  isEnableEdit?: boolean;
  nameNumberOfLines?: number;
  nameEnNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** A wine's picture, names, price and stock. It takes the free width of its row. */
export const WineItem = ({
  item,
  customNavigation,
  priceVisible = true,
  wineCountVisible = true,
  isEnableEdit,
  nameNumberOfLines = 1,
  nameEnNumberOfLines = 1,
  style,
}: Props) => {
  const price = Number.parseInt(String(item.price), 10);
  const count = Number.parseInt(String(item.count), 10);
  const hasPrice = priceVisible && !Number.isNaN(price);
  const hasCount = wineCountVisible && !Number.isNaN(count);
  const onPress = customNavigation && !isEnableEdit ? () => openWine(customNavigation, item) : undefined;
  return (
    <Button style={[styles.row, style]} guard="main" activeOpacity={onPress ? 0.8 : 1} onPress={onPress}>
      <WinePicture uri={item.picUrl} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={nameNumberOfLines}>
          {item.name}
        </Text>
        {!!item.nameEn && (
          <Text style={styles.label} numberOfLines={nameEnNumberOfLines}>
            {item.nameEn}
          </Text>
        )}
        {(hasPrice || hasCount) && (
          <View style={styles.details}>
            {hasPrice && <Text style={styles.label}>{item.priceTitle || '会员商城价'}</Text>}
            {hasPrice && <Text style={styles.price}>¥{price}</Text>}
            {hasCount && <Text style={styles.label}>(现存{count}瓶)</Text>}
          </View>
        )}
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  picture: { width: 74, height: 90, marginHorizontal: 8 },
  texts: { flex: 1, gap: 5, paddingRight: 10 },
  name: { fontSize: 15, color: Colors.whiteD1 },
  label: { fontSize: 12, color: Colors.gray78 },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4, marginTop: 4 },
  price: { fontSize: 15, color: Colors.gold },
});
