import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Marquee } from '@/components/ui/Marquee';
import { Text } from '@/components/ui/Text';
import type { StationMessage } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomeTaps } from './HomeTaps';
import { useHomeStore } from './homeStores';
import { HomeMessageTicker } from './widgets/HomeMessageTicker';

const FONT_SIZE = 14;

/** What the shop has to say today. */
export const MessageBar = ({ taps }: { taps: HomeTaps }) => {
  const messages = useHomeStore(({ mainPageStore }) => mainPageStore.stationSystemMessageList);
  const [first] = messages;
  if (!first) return null;
  return (
    <View style={styles.card}>
      <View style={styles.left}>
        <View style={styles.dot} />
      </View>
      {messages.length > 1 ? (
        <View style={styles.ticker}>
          <HomeMessageTicker
            data={messages}
            enableAnimation
            delay={2000}
            duration={1000}
            scrollHeight={35}
            textStyle={styles.text}
            customNavigate={taps.customNavigate}
          />
        </View>
      ) : (
        <OneMessage message={first} taps={taps} />
      )}
    </View>
  );
};

const OneMessage = ({ message, taps }: { message: StationMessage; taps: HomeTaps }) => {
  const { width } = useWindowDimensions();
  const { summary, linkurl, speed } = message;
  const open = () =>
    taps.customNavigate(
      'WebViewPage',
      { url: linkurl, title: '', showNavBar: true },
      { traceRoute: 'messageView/', remark: '点击九宫格下方消息' },
    );
  const isFitting = FONT_SIZE * (summary ?? '').length < width - 110;
  return (
    <>
      {isFitting ? (
        <TouchableOpacity style={styles.message} accessibilityRole="button" onPress={open}>
          <Text style={styles.text}>{summary}</Text>
        </TouchableOpacity>
      ) : (
        <Marquee
          text={summary}
          speed={speed || 70}
          onPress={open}
          style={[styles.marquee, { width: width - 90 }]}
          textStyle={styles.text}
        />
      )}
      <TouchableOpacity style={styles.arrow} accessibilityRole="button" aria-label="查看" onPress={open}>
        <Iconfont name="icon-arrow-right" size={21} color={CommonStyle.black9} />
      </TouchableOpacity>
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    height: 50,
    marginHorizontal: 10,
    marginBottom: 10,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: CommonStyle.white,
  },
  left: { width: 30, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: CommonStyle.bgred },
  ticker: { flex: 1 },
  message: { flex: 1, height: 50, justifyContent: 'center' },
  marquee: { height: 50 },
  text: { fontSize: FONT_SIZE, color: CommonStyle.bgred },
  arrow: { width: 40, height: 50, alignItems: 'center', justifyContent: 'center' },
});
