import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Marquee } from '@/components/ui/Marquee';
import { Text } from '@/components/ui/Text';
import type { StationMessage } from '@/store/mainPage/records';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { pressGuards } from '@/utils/pressGuards';
import type { HomeNavigator } from './homeNavigator';
import { HomeMessageTicker } from './widgets/HomeMessageTicker';

const FONT_SIZE = 14;

/** The shop's announcements. */
export const MessageBar = ({ nav }: { nav: HomeNavigator }) => {
  const messages = useAppSelector(({ mainPageStore }) => mainPageStore.stationSystemMessageList);
  const isFocused = useIsFocused();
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
            enableAnimation={isFocused}
            delay={2000}
            duration={1000}
            scrollHeight={35}
            textStyle={styles.text}
            customNavigate={nav.navigate}
          />
        </View>
      ) : (
        <OneMessage message={first} nav={nav} />
      )}
    </View>
  );
};

const OneMessage = ({ message, nav }: { message: StationMessage; nav: HomeNavigator }) => {
  const { width } = useWindowDimensions();
  const { summary, linkurl, speed } = message;
  const open = () =>
    nav.navigate(
      'WebViewPage',
      { url: linkurl, title: '', showNavBar: true },
      { traceRoute: 'messageView/', remark: '点击九宫格下方消息' },
    );
  const isFitting = FONT_SIZE * (summary ?? '').length < width - 110;
  return (
    <>
      {isFitting ? (
        <Button guard="main" style={styles.message} onPress={open}>
          <Text style={styles.text}>{summary}</Text>
        </Button>
      ) : (
        <Marquee
          text={summary}
          speed={speed || 70}
          onPress={() => pressGuards.main.onPress(open)}
          style={[styles.marquee, { width: width - 90 }]}
          textStyle={styles.text}
        />
      )}
      <Button guard="main" style={styles.arrow} label="查看" onPress={open}>
        <Iconfont name="icon-arrow-right" size={21} color={CommonStyle.black9} />
      </Button>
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
