import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { serviceHotline } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import type { PageOpener } from '@/navigation/pageNavigator';
import { linking } from '@/platform/linking';
import { reportError } from '@/platform/reportError';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { Avatar } from './Avatar';
import { CountBadge } from './CountBadge';

/** The member's adviser, with chat and call buttons. */
export const AdviserCard = ({ nav }: { nav: PageOpener }) => {
  const adviser = useAppSelector(({ MessageStore }) => MessageStore.ExclusiveChatCustomer);
  if (!adviser.ShowFlag) return null;
  const write = () => {
    eventBus.emit(DeviceEvents.setAppIconBadgeNumber, {});
    nav.navigate('ChatCustomer', { exclusive: true }, { remark: '点击个人中心专属客服' });
  };
  const call = () => {
    leavingApp();
    const number = ExtraUtil.trim(adviser.Telephone || serviceHotline, 'g');
    linking.openURL(`tel:${number}`).catch(reportError);
  };
  return (
    <View style={styles.card}>
      <Avatar source={adviser.IconUrl} size={46} />
      <Text style={styles.name} numberOfLines={2}>
        {adviser.ExclusiveKeFuText || '专属顾问'}
      </Text>
      <Button guard="main" style={styles.button} label="在线咨询" onPress={write}>
        <Iconfont name="icon-chat" size={20} color={CommonStyle.white} />
        <CountBadge count={adviser.UnReadCount} style={styles.unread} />
      </Button>
      <Button guard="main" style={styles.button} label="拨打电话" onPress={call}>
        <Iconfont name="icon-tel" size={20} color={CommonStyle.white} />
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: CommonStyle.white,
  },
  name: { flex: 1, marginLeft: 10, fontSize: 15 },
  button: {
    width: 38,
    height: 38,
    marginLeft: 12,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  unread: { top: -4, left: 24 },
});
