import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { texts } from '../parts';
import type { PriceTitle, Run } from './priceRows';

export const PRICE_LINE_HEIGHT = 32;

export const PriceTitleView = ({ title }: { title?: PriceTitle }) =>
  title && (
    <View style={styles.column}>
      {title.background ? (
        <View style={[styles.badge, { backgroundColor: title.background }]}>
          <Text style={[styles.badgeText, { color: title.color }]}>{title.text}</Text>
        </View>
      ) : (
        <Text style={texts.label}>{title.text}</Text>
      )}
    </View>
  );

export const Amount = ({ runs }: { runs: Run[] }) => (
  <Text style={styles.amount}>
    {runs.map(({ text, size, isRed }, index) => (
      <Text key={index} style={[{ fontSize: size }, isRed && texts.red]}>
        {text}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  column: { height: PRICE_LINE_HEIGHT, marginRight: 10, justifyContent: 'center' },
  badge: { height: 18, paddingHorizontal: 4, borderRadius: 2, justifyContent: 'center' },
  badgeText: { fontSize: 12 },
  // As high as its title, so that the two stay level when notes wrap.
  amount: { flexShrink: 1, lineHeight: PRICE_LINE_HEIGHT },
});
