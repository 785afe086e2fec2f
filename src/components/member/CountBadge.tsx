import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

/** A count at the top right of an icon; hidden for 0. */
export const CountBadge = ({ count, style }: { count?: number | string; style?: StyleProp<ViewStyle> }) =>
  count ? (
    <View style={[styles.badge, style]} testID="count">
      <Text style={styles.count}>{count}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  // It grows to the right, away from the icon.
  badge: {
    position: 'absolute',
    top: -7,
    left: 15,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: CommonStyle.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  count: { fontSize: 10, lineHeight: 13, color: CommonStyle.white },
});
