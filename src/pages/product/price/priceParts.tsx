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

export const Amount = ({ runs }: { runs: Run[] }) => {
  const bracket = runs.findIndex(({ text }) => /^\s*[(（]/.test(text));
  const parts = bracket > 0 ? [runs.slice(0, bracket), runs.slice(bracket)] : [runs];
  return (
    // What is in brackets moves to the next line as a whole.
    <View style={styles.amount}>
      {parts.map((part, key) => (
        <Text key={key} style={styles.part}>
          {part.map(({ text, size, isRed }, index) => (
            <Text key={index} style={[{ fontSize: size }, isRed && texts.red]}>
              {text}
            </Text>
          ))}
        </Text>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { height: PRICE_LINE_HEIGHT, marginRight: 10, justifyContent: 'center' },
  badge: { height: 18, paddingHorizontal: 4, borderRadius: 2, justifyContent: 'center' },
  badgeText: { fontSize: 12 },
  // As high as its title, so that the two stay level when notes wrap.
  part: { lineHeight: PRICE_LINE_HEIGHT },
  amount: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
