import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { osIsIos } from '@/platform/os';
import { unreadIn } from '@/store/message/unreadIn';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomeNavigator } from './homeNavigator';
import { unreadBadge } from './unreadBadge';

/** The search box, with the scan, message and share buttons. */
export const HomeHeader = ({ nav }: { nav: HomeNavigator }) => (
  <View style={styles.row}>
    <View style={styles.box}>
      <Button
        guard="main"
        style={styles.search}
        onPress={() =>
          nav.navigate('Search', { productType: 1, fromPageType: 'index' }, { remark: '点击搜索框' })
        }
      >
        <Iconfont name="icon-search" size={18} color={CommonStyle.black9} />
        <Text style={styles.placeholder}>葡萄酒搜索</Text>
      </Button>
      <Button guard="main" style={styles.inBox} label="拍照查酒" onPress={nav.toWineRecognition}>
        <Iconfont name="icon-camera" size={22} color={CommonStyle.gray888} />
      </Button>
      {osIsIos && (
        <Button guard="main" style={styles.inBox} label="语音搜索" onPress={nav.openVoiceRecognizerModal}>
          <Iconfont name="icon-audio-hollow" size={20} color={CommonStyle.black6} />
        </Button>
      )}
    </View>
    <HeaderButton icon="icon-scan" size={20} label="扫一扫" onPress={nav.toScanningPage} />
    <HeaderButton
      icon="icon-message"
      label="消息"
      onPress={() => nav.navigate('MessageListPage', { needLogin: true }, { remark: '点击消息' })}
    >
      <UnreadBadge />
    </HeaderButton>
    <HeaderButton icon="icon-share" label="分享" onPress={nav.wxShareApp} />
    <View style={styles.end} />
  </View>
);

interface HeaderButtonProps {
  icon: IconName;
  size?: number;
  label: string;
  onPress: () => void;
  children?: React.ReactNode;
}

const HeaderButton = ({ icon, size = 21, label, onPress, children }: HeaderButtonProps) => (
  <Button guard="main" style={styles.button} label={label} onPress={onPress}>
    <Iconfont name={icon} size={size} color={CommonStyle.white} />
    {children}
  </Button>
);

const UnreadBadge = () => {
  const badge = unreadBadge(useAppSelector(({ MessageStore }) => unreadIn(MessageStore.ListData)));
  if (!badge) return null;
  const { text, fontSize, side, ...place } = badge;
  return (
    <View style={[styles.badge, place, { width: side, height: side }]} testID="unread">
      <Text style={[styles.count, { fontSize, lineHeight: side }]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', backgroundColor: CommonStyle.bgred },
  box: {
    flex: 1,
    height: 32,
    marginHorizontal: 10,
    borderRadius: 3,
    flexDirection: 'row',
    backgroundColor: CommonStyle.white,
  },
  search: { flex: 1, paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  placeholder: { marginLeft: 6, fontSize: 14, color: CommonStyle.graybbb },
  inBox: { width: 30, alignItems: 'center', justifyContent: 'center' },
  button: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
  end: { width: 4 },
  // The outline separates the white disc from the white icon.
  badge: {
    position: 'absolute',
    borderRadius: 9,
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: CommonStyle.bgred,
    backgroundColor: CommonStyle.white,
  },
  count: { color: CommonStyle.bgred, textAlign: 'center' },
});
