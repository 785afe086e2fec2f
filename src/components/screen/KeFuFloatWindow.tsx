import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  consultOnpress?: () => void;
  /** Unread customer service messages. */
  ChatUnReadMsgNum?: number;
  /** The offset from its parent's bottom edge; pass an animated value to follow a list. */
  keFuFloatWindowBottom?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
  style?: StyleProp<ViewStyle>;
}

/** The floating customer service button. */
export const KeFuFloatWindow = ({ consultOnpress, ChatUnReadMsgNum = 0, ...place }: Props) => {
  // The native driver can animate `translateY`, but not `bottom`.
  const translateY = Animated.multiply<number>(place.keFuFloatWindowBottom || 85, -1);
  return (
    <Animated.View style={[styles.place, place.style, { bottom: 0, transform: [{ translateY }] }]}>
      <Button
        guard="main"
        style={styles.button}
        activeOpacity={0.7}
        label="在线客服"
        onPress={consultOnpress}
      >
        <Iconfont name="icon-chat" size={22} color={CommonStyle.white} />
      </Button>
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
