import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import { isBrowser } from '@/platform/os';
import type { StationMessage } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  data: StationMessage[];
  enableAnimation: boolean;
  /** How long each message shows, in milliseconds. */
  delay: number;
  /** The length of the scroll, in milliseconds. */
  duration: number;
  /** The height of one row. */
  scrollHeight: number;
  customNavigate: CustomNavigate;
  scrollStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Two or more messages that scroll upwards one by one. Other messages start it over. */
export const HomeMessageTicker = (props: Props) => (
  <Ticker key={props.data.map(({ linkurl, summary }) => `${linkurl} ${summary}`).join()} {...props} />
);

const Ticker = ({ data, enableAnimation, delay, duration, scrollHeight, customNavigate, ...look }: Props) => {
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  // The first row is repeated, so that the jump back to the top is invisible.
  const rows = [...data, data[0]!];

  useEffect(() => {
    if (!enableAnimation) return;
    let row = 0;
    let timer: ReturnType<typeof setTimeout>;
    const step = () => {
      row++;
      Animated.timing(offset, {
        toValue: -row * scrollHeight,
        duration,
        easing: Easing.linear,
        useNativeDriver: !isBrowser,
        isInteraction: false,
      }).start(({ finished }) => {
        if (!finished) return;
        if (row === data.length) {
          row = 0;
          offset.setValue(0);
        }
        timer = setTimeout(step, delay);
      });
    };
    timer = setTimeout(step, delay);
    return () => {
      clearTimeout(timer);
      offset.stopAnimation();
      offset.setValue(0);
    };
  }, [enableAnimation, data.length, delay, duration, offset, scrollHeight]);

  const open = ({ linkurl }: StationMessage, location: number) =>
    customNavigate(
      'WebViewPage',
      { url: linkurl, title: '', showNavBar: true },
      { traceRoute: 'messageView', location, remark: '点击九宫格下方消息' },
    );
  return (
    <View style={[styles.window, { height: scrollHeight }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {rows.map((message, index) => (
          <Button
            guard="main"
            key={index}
            activeOpacity={0.7}
            style={[styles.row, { height: scrollHeight }, look.scrollStyle]}
            onPress={() => open(message, index)}
          >
            <Text numberOfLines={2} style={[styles.text, { width: width - 86 }, look.textStyle]}>
              {message.summary}
            </Text>
            <View style={styles.arrow}>
              <Iconfont name="icon-arrow-right" size={21} color={CommonStyle.black9} />
            </View>
          </Button>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14 },
  arrow: { width: 40, alignItems: 'center' },
});
