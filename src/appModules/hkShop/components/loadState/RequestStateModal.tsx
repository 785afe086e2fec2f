import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Iconfont, type IconName, isIconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '@/theme/hkColors';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';

interface Props {
  state?: LoadDataStateCode;
  onReload?: () => void;
  networkErrorTitle?: string;
  networkErrorContent?: string;
  /** A glyph name or an imported picture. */
  noDataImage?: IconName | ImageSourcePropType;
  noDataTitle?: string;
  noDataContent?: string;
}

/** Fills an area with a spinner, a failure with its retry button, or an empty notice. */
export const RequestStateModal = ({ state, onReload, ...props }: Props) => {
  const { width } = useWindowDimensions();
  const hasFailed = state === LoadDataStateCode.NetworkError;
  if (!hasFailed && state !== LoadDataStateCode.NoData && state !== LoadDataStateCode.NoDataToAll)
    return (
      <View style={styles.area}>
        <ActivityIndicator size="large" color={ColorInfo.bgred} />
      </View>
    );
  const [image, title, content]: [Props['noDataImage'], string, string?] = hasFailed
    ? [
        'icon-load-failed',
        props.networkErrorTitle ?? '网络请求失败',
        props.networkErrorContent ?? '请检查网络连接',
      ]
    : [props.noDataImage ?? 'icon-prompt', props.noDataTitle ?? '暂时没有数据', props.noDataContent];
  return (
    <View style={styles.area}>
      {isIconName(image) ? (
        <Iconfont name={image} size={width * 0.3} color={CommonStyle.disable} />
      ) : (
        <Image
          source={image as ImageSourcePropType}
          resizeMode="contain"
          style={{ width: width * 0.4, height: width * 0.4 }}
        />
      )}
      <Text style={styles.title}>{title}</Text>
      {!!content && <Text style={styles.content}>{content}</Text>}
      {hasFailed && (
        <TextButton
          text="重新加载"
          style={styles.reloadText}
          containerStyle={[styles.reload, { width: width * 0.3, height: width * 0.12 }]}
          onPress={onReload}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    backgroundColor: ColorInfo.white,
  },
  title: { marginTop: 15, fontSize: 18, color: ColorInfo.gray6, textAlign: 'center' },
  content: { marginTop: 8, fontSize: 14, color: CommonStyle.disable, textAlign: 'center' },
  reload: {
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: CommonStyle.disable,
  },
  reloadText: { fontSize: 14, color: ColorInfo.gray6 },
});
