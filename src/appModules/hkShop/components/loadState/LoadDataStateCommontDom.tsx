import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { defaultValue, osIsAndroid } from '../../constants/hkConstants';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import emptyBox from '../../data/img/status/ic_empty.png';

interface Props {
  loadDataStateCode?: LoadDataStateCode;
  loadData?: () => void;
  viewType?: 'invitationCode';
}

/** Fills the area of a list that has no rows. */
export const LoadDataStateCommontDom = ({ loadDataStateCode, loadData, viewType }: Props) => {
  const prompt = (text: string) => (
    <Button
      style={styles.area}
      activeOpacity={defaultValue.touchActiveOpacity}
      disabled={!loadData}
      onPress={loadData}
    >
      <Iconfont name="icon-refresh" size={21} color={ColorInfo.gray80} />
      <Text style={styles.text}>{text}</Text>
    </Button>
  );
  switch (loadDataStateCode) {
    case LoadDataStateCode.RefreshToGetMore:
      return prompt('点击刷新，获取数据');
    case LoadDataStateCode.NetworkError:
      return prompt('网络不给力，点击刷新');
    case LoadDataStateCode.LoadingData:
      return (
        <View style={styles.area}>
          <ActivityIndicator size={osIsAndroid ? 'large' : 'small'} color={ColorInfo.bgred} />
          <Text style={styles.text}>正在请求数据</Text>
        </View>
      );
    case LoadDataStateCode.NoData:
      return (
        <View style={styles.area}>
          {viewType ? (
            <Iconfont name="icon-partner-coupon" size={43} color={ColorInfo.gray80} />
          ) : (
            <Image source={emptyBox} resizeMode="contain" style={styles.box} />
          )}
          <Text style={styles.text}>{viewType ? '—暂无邀请码—' : '暂无数据'}</Text>
        </View>
      );
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 60 },
  box: { width: 50, height: 50 },
  text: { marginTop: 10, fontSize: 16, color: ColorInfo.gray80 },
});
