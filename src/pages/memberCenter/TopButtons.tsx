import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import type { CustomNavigate } from '@/navigation/NavigationUtil';
import { unreadIn } from '@/store/message/unreadIn';
import { CommonStyle } from '@/theme/CommonStyle';
import { CountBadge } from './CountBadge';
import { useMemberStore } from './memberStores';

const SIDE = 42;
export const topButtonsWidth = 2 * SIDE + 6;

/** Messages and settings, in the top bar. */
export const TopButtons = ({ customNavigate }: { customNavigate: CustomNavigate }) => {
  const unread = useMemberStore(({ MessageStore }) => unreadIn(MessageStore.ListData));
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel="消息"
        onPress={() => customNavigate('MessageListPage', { needLogin: true }, { remark: '点击个人中心消息' })}
      >
        <View>
          <Iconfont name="icon-message" size={22} color={CommonStyle.textColor} />
          <CountBadge count={unread > 99 ? '99+' : unread} />
        </View>
      </TouchableOpacity>
      <TouchableOpacity
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel="设置"
        onPress={() => customNavigate('MemberSetting', undefined, { remark: '点击个人中心设置' })}
      >
        <Iconfont name="icon-setting" size={22} color={CommonStyle.textColor} />
      </TouchableOpacity>
    </View>
  );
};
const styles = StyleSheet.create({
  row: { width: topButtonsWidth, paddingRight: 6, flexDirection: 'row' },
  button: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
