import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { VintageInfoRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { Section } from './Section';
import { priceLine } from './wineTexts';

interface Props {
  info: VintageInfoRecord;
  onRetry?: () => void;
  onOpenMall(): void;
}

export const ViewPriceShow = ({ info, onRetry, onOpenMall }: Props) => {
  const line = priceLine(info);
  if (onRetry)
    return (
      <Section>
        <Button style={[styles.row, styles.texts]} onPress={onRetry}>
          <Text style={styles.text}>价格加载失败，点击重试</Text>
        </Button>
      </Section>
    );
  return (
    <Section>
      <View style={styles.row}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.texts}>
          {line.kind === 'text' ? (
            <Text style={styles.text}>{line.text}</Text>
          ) : (
            <>
              <Text style={line.colors ? [styles.badge, line.colors] : styles.text}>{line.title}</Text>
              <Text style={styles.price}>{line.price}</Text>
              <Text style={styles.note}>{line.note}</Text>
            </>
          )}
        </ScrollView>
        {line.kind === 'mall' && (
          <Button label="去商城购买" guard="main" style={styles.cart} onPress={onOpenMall}>
            <Iconfont name="icon-cart-red" size={22} color={CommonStyle.bgred} />
            <Iconfont name="icon-arrow-right" size={12} color={CommonStyle.black9} />
          </Button>
        )}
      </View>
    </Section>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row' },
  texts: { alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  text: { fontSize: 14, color: CommonStyle.black3 },
  badge: { paddingVertical: 2, paddingHorizontal: 5, borderRadius: 2, fontSize: 11 },
  price: { fontSize: 18, color: CommonStyle.bgred },
  note: { fontSize: 12, color: CommonStyle.black9 },
  cart: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 10 },
});
