import { ActivityIndicator, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RequestState } from '@/appModules/cabinetShared/enums';
import { Iconfont, type IconName, isIconName } from '@/components/ui/Iconfont';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { Colors } from '../constants/VirCabinetColors';
import emptyPicture from '../images/ic_empty.png';

type Icon = IconName | typeof emptyPicture;

interface Props {
  /** Every state but ERROR and NO_DATA shows a spinner. */
  state?: RequestState;
  style?: StyleProp<ViewStyle>;
  /** A glyph's name or an imported image. */
  icon?: Icon;
  title?: string;
  description?: string;
  onReload?: () => void;
}

const { WINDOW_WIDTH } = DeviceInfo;

const defaults: Partial<Record<RequestState, { icon: Icon; title: string; description?: string }>> = {
  [RequestState.ERROR]: { icon: 'icon-load-failed', title: '网络请求失败', description: '请检查网络设置' },
  [RequestState.NO_DATA]: { icon: emptyPicture, title: '暂无数据' },
};

export const FullScreenRequestStateView = ({ state = RequestState.INITIAL, onReload, ...props }: Props) => {
  const notice = defaults[state];
  const description = props.description || notice?.description;
  return (
    <View style={[styles.view, props.style]}>
      {notice ? (
        <>
          {renderIcon(props.icon || notice.icon)}
          <Text style={styles.title}>{props.title || notice.title}</Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
          {onReload && (
            <LoadingButton
              text="重新加载"
              style={styles.reload}
              textStyle={styles.reloadText}
              onPress={onReload}
            />
          )}
        </>
      ) : (
        <ActivityIndicator size="small" color={Colors.bgred} />
      )}
    </View>
  );
};

const renderIcon = (icon: Icon) =>
  isIconName(icon) ? (
    <Iconfont name={icon} size={WINDOW_WIDTH * 0.1} color={Colors.d1d1d1} style={styles.glyph} />
  ) : (
    <Image source={icon} resizeMode="contain" style={styles.picture} />
  );

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.black },
  glyph: { marginBottom: 10 },
  picture: { width: WINDOW_WIDTH * 0.15, height: WINDOW_WIDTH * 0.15, marginBottom: 15 },
  title: { marginBottom: 5, fontSize: 15, color: Colors.d1d1d1 },
  description: { marginBottom: 20, fontSize: 14, color: Colors.gray78 },
  reload: {
    width: WINDOW_WIDTH * 0.25,
    aspectRatio: 2.5,
    borderWidth: 1,
    borderColor: Colors.d1d1d1,
    backgroundColor: Colors.black252525,
  },
  reloadText: { fontSize: 14, color: Colors.d1d1d1 },
});
