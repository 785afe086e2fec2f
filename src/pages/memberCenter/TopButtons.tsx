/*
 * Draws the two buttons at the right end of a top bar, one for messages with its unread count and
 * one for settings. Both open their page through the navigator handed in by the host, and only the
 * message page is opened with `needLogin`.
 */
import { StyleSheet, View } from 'react-native';
import { CountBadge } from '@/components/member/CountBadge';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import type { PageNavigator } from '@/navigation/pageNavigator';
import { unreadIn } from '@/store/message/unreadIn';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';

const SIDE = 42;
/**
 * Two buttons of 42 and the row's right padding of 6 make 90. The host reserves this width in its
 * bar, so another button or padding has to be added to the sum.
 */
export const topButtonsWidth = 2 * SIDE + 6;

/** Messages and settings, in the top bar. */
export const TopButtons = ({ nav }: { nav: PageNavigator }) => {
  // The selector returns the count, not the list. The badge shows 99 as it is, and 100 as 99+.
  const unread = useAppSelector(({ MessageStore }) => unreadIn(MessageStore.ListData));
  return (
    <View style={styles.row}>
      <Button
        guard="main"
        style={styles.button}
        label="消息"
        onPress={() => nav.navigate('MessageListPage', { needLogin: true }, { remark: '点击个人中心消息' })}
      >
        <View>
          <Iconfont name="icon-message" size={22} color={CommonStyle.textColor} />
          <CountBadge count={unread > 99 ? '99+' : unread} />
        </View>
      </Button>
      <Button
        guard="main"
        style={styles.button}
        label="设置"
        onPress={() => nav.navigate('MemberSetting', undefined, { remark: '点击个人中心设置' })}
      >
        <Iconfont name="icon-setting" size={22} color={CommonStyle.textColor} />
      </Button>
    </View>
  );
};
const styles = StyleSheet.create({
  row: { width: topButtonsWidth, paddingRight: 6, flexDirection: 'row' },
  button: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
