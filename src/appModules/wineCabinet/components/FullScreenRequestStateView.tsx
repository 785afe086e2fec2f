import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';
import { RequestState } from '../constants/enums';
import { GoldButton } from './GoldButton';

interface Props {
  /** Every state but ERROR and NO_DATA shows a spinner. */
  state: RequestState;
  style?: StyleProp<ViewStyle>;
  onReload?: () => void;
  /** Null leaves an icon out. */
  icon?: IconName | null;
  title?: string;
  description?: string;
  errorIcon?: IconName | null;
  errorTitle?: string;
  errorDescription?: string;
}

export const FullScreenRequestStateView = ({
  state,
  style,
  onReload,
  icon = 'icon-search-tip',
  title = '暂无数据',
  description,
  errorIcon = 'icon-load-failed',
  errorTitle = '网络请求失败!',
  errorDescription = '请检查下网络设置',
}: Props) => (
  <View style={[styles.view, style]}>
    {state === RequestState.ERROR ? (
      <>
        <Notice icon={errorIcon} title={errorTitle} description={errorDescription} />
        {onReload && (
          <GoldButton
            text="重新加载"
            style={styles.reload}
            textStyle={styles.reloadText}
            onPress={onReload}
          />
        )}
      </>
    ) : state === RequestState.NO_DATA ? (
      <Notice icon={icon} title={title} description={description} />
    ) : (
      <ActivityIndicator size="small" color={Colors.whiteD1} />
    )}
  </View>
);

const Notice = ({ icon, title, description }: Pick<Props, 'icon' | 'title' | 'description'>) => (
  <>
    {!!icon && <Iconfont name={icon} size={60} color={Colors.gray40} />}
    <Text style={styles.title}>{title}</Text>
    {!!description && <Text style={styles.description}>{description}</Text>}
  </>
);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: Colors.black,
  },
  title: { marginTop: 14, fontSize: 15, color: Colors.whiteD1, textAlign: 'center' },
  description: { marginTop: 6, fontSize: 13, color: Colors.gray78, textAlign: 'center' },
  reload: { width: 110, height: 36, marginTop: 20 },
  reloadText: { fontSize: 14 },
});
