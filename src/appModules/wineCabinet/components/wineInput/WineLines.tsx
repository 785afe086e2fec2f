import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';

type Line = string | null | undefined;

interface Props {
  wine: { name?: Line; nameEn?: Line };
  /** Lines without a value are left out. */
  details?: Record<string, Line>;
}

/** A wine's two names, and under them a line for each detail. */
export const WineLines = ({ wine, details = {} }: Props) => (
  <>
    <Text style={styles.name} numberOfLines={2}>
      {wine.name}
    </Text>
    {!!wine.nameEn && (
      <Text style={styles.detail} numberOfLines={2}>
        {wine.nameEn}
      </Text>
    )}
    {Object.entries(details).map(
      ([label, value]) =>
        !!value && (
          <Text key={label} style={styles.detail} numberOfLines={1}>
            {`${label}：${value}`}
          </Text>
        ),
    )}
  </>
);

const styles = StyleSheet.create({
  name: { fontSize: 15, lineHeight: 21, color: Colors.whiteD1 },
  detail: { marginTop: 4, fontSize: 13, lineHeight: 18, color: Colors.gray888 },
});
