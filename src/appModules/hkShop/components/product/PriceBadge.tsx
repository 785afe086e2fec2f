import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

interface Props {
  text?: string | null;
  backgroundColor?: string;
  color?: string;
  fontSize?: number;
}

export const PriceBadge = ({
  text,
  backgroundColor = ColorInfo.bgred,
  color = ColorInfo.white,
  fontSize = 11,
}: Props) =>
  text ? (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text style={{ color, fontSize }} numberOfLines={1}>
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    flexShrink: 1,
    height: 17,
    marginRight: 5,
    paddingHorizontal: 3,
    borderRadius: 2,
    justifyContent: 'center',
  },
});
