import { Animated, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  consultOnpress?: () => void;
  /** Messages of customer service that wait to be read. */
  ChatUnReadMsgNum?: number;
  /** From the lower edge of its parent; an animated one may follow a list. */
  keFuFloatWindowBottom?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
  style?: StyleProp<ViewStyle>;
}

/** Leads to customer service from anywhere on a page. */
export const KeFuFloatWindow = ({ consultOnpress, ChatUnReadMsgNum = 0, ...place }: Props) => {
  // Phones can animate a shift by themselves, a distance from the edge they can't.
  const translateY = Animated.multiply<number>(place.keFuFloatWindowBottom || 85, -1);
  return (
    <Animated.View style={[styles.place, place.style, { bottom: 0, transform: [{ translateY }] }]}>
      <TouchableOpacity
        style={styles.button}
        activeOpacity={0.7}
        accessibilityRole="button"
        accessibilityLabel="在线客服"
        onPress={consultOnpress}
      >
        <Iconfont name="icon-chat" size={22} color={CommonStyle.white} />
      </TouchableOpacity>
      {ChatUnReadMsgNum > 0 && (
        <View style={styles.badge} pointerEvents="none">
          <Text numberOfLines={1} style={styles.count}>
            {ChatUnReadMsgNum}
          </Text>
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, width: 40, height: 40 },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.shopBlue,
    opacity: 0.9,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  count: { color: CommonStyle.white, fontSize: 9 },
});
