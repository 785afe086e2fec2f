import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import type { CabinetTheme } from './CabinetTheme';

interface Props {
  theme: CabinetTheme;
  /** See `yearChoices`. */
  years: string[];
  checked?: string;
  onCheck: (year: string) => void;
}

/** The usual vintages, five to a row. */
export const YearButtons = ({ theme, years, checked, onCheck }: Props) => (
  <View style={styles.grid}>
    {years.map(year => (
      <View key={year} style={styles.cell}>
        <Button
          role="radio"
          aria-checked={year === checked}
          style={[styles.button, { borderColor: year === checked ? theme.accent : theme.muted }]}
          onPress={() => {
            keyboard.dismiss();
            onCheck(year);
          }}
        >
          <Text style={[styles.text, { color: year === checked ? theme.accent : theme.text }]}>{year}</Text>
        </Button>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  // Just under a fifth, so that rounding never wraps the fifth button.
  cell: { width: '19.99%', padding: 4 },
  button: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
  },
  text: { fontSize: 13 },
});
