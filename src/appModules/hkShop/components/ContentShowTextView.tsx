import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextLink } from '@/components/ui/TextLink';
import { ColorInfo } from '@/theme/hkColors';

/** The markup of rule texts: one mark starts a line, the other encloses a red link. */
export const Delimiter = { lineTab: '|', redTab: '^' } as const;

interface Props {
  dataArray?: readonly (string | null)[] | null;
  mainViewStyle?: StyleProp<ViewStyle>;
  tabViewStyle?: StyleProp<ViewStyle>;
  lineViewStyle?: StyleProp<ViewStyle>;
  tipTextStyle?: StyleProp<TextStyle>;
  blackTextStyle?: StyleProp<TextStyle>;
  redTextStyle?: StyleProp<TextStyle>;
  onPressColorText?: (text: string) => void;
}

/** Rule texts as paragraphs, numbered when there are several. */
export const ContentShowTextView = ({ dataArray, onPressColorText, ...props }: Props) => {
  if (!dataArray?.length) return null;
  const renderLine = (line: string, lineIndex: number) => (
    <Text key={lineIndex} style={[styles.text, props.blackTextStyle]}>
      {line.split(Delimiter.redTab).map((piece, index) =>
        index % 2 === 0 ? (
          piece
        ) : (
          <TextLink
            key={index}
            style={[styles.text, props.blackTextStyle, styles.red, props.redTextStyle]}
            guard="hk"
            onPress={() => onPressColorText?.(piece)}
          >
            {piece}
          </TextLink>
        ),
      )}
    </Text>
  );
  return (
    <View style={[styles.all, props.mainViewStyle]}>
      {dataArray.map((entry, index) => (
        <View key={index} style={[styles.entry, props.tabViewStyle]}>
          {dataArray.length > 1 && (
            <Text style={[styles.text, styles.number, props.tipTextStyle]}>{index + 1}.</Text>
          )}
          <View style={[styles.lines, props.lineViewStyle]}>
            {entry?.split(Delimiter.lineTab).map(renderLine)}
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  all: { marginTop: 5 },
  entry: { flexDirection: 'row' },
  lines: { flex: 1 },
  text: { fontSize: 14, letterSpacing: 1, lineHeight: 27, color: ColorInfo.black3 },
  number: { marginRight: 5 },
  red: { color: ColorInfo.bgred },
});
