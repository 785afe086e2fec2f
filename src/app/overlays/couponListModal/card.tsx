import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

/** The width of every card of the overlay, and the margin inside it. */
export const useCardSize = () => {
  const { width } = useWindowDimensions();
  return { width: width * 0.83, margin: width * 0.05 };
};

interface CardProps {
  color: string;
  header: ImageSourcePropType;
  /** The header's height as a share of its width. */
  headerRatio: number;
  /** How far the content covers the header. */
  overlap?: number;
  children: ReactNode;
}

/** On a small screen the content scrolls below the header. */
export const Card = ({ color, header, headerRatio, overlap = 0, children }: CardProps) => {
  const { width } = useCardSize();
  return (
    <View style={[styles.card, { width, backgroundColor: color }]}>
      <Image source={header} style={{ width, height: width * headerRatio }} />
      <ScrollView style={[styles.content, { marginTop: -overlap }]} alwaysBounceVertical={false}>
        {children}
      </ScrollView>
    </View>
  );
};

interface ButtonProps {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const CardButton = ({ text, onPress, style, textStyle }: ButtonProps) => {
  const { width, margin } = useCardSize();
  return (
    <Button guard="main" style={[styles.button, { width: width - 2 * margin }, style]} onPress={onPress}>
      <Text style={[styles.buttonText, textStyle]}>{text}</Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  card: { flexShrink: 1, borderRadius: 15, overflow: 'hidden' },
  content: { flexGrow: 0, flexShrink: 1 },
  button: { height: 40, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, color: CommonStyle.white },
});
