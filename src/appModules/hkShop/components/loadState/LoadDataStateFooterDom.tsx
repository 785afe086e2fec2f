import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';

const { LoadingData, LoadSuccess, NetworkError, NoData, NoDataToAll } = LoadDataStateCode;

const smallTexts: Partial<Record<LoadDataStateCode, string>> = {
  [LoadingData]: '正在请求数据',
  [LoadSuccess]: '下滑上拉或点击，获取更多数据',
  [NoData]: '到底啦',
  [NetworkError]: '网络不给力，点击刷新',
};

interface Props {
  loadDataStateCode: LoadDataStateCode;
  loadData?: () => void;
}

export const LoadDataStateFooterDom = ({ loadDataStateCode: state, loadData }: Props) => {
  const smallText = smallTexts[state];
  const canLoad = !!loadData && state !== LoadingData && state !== NoDataToAll;
  return (
    <Button style={[styles.row, !smallText && styles.lower]} disabled={!canLoad} onPress={loadData}>
      {state === LoadingData && <ActivityIndicator color={ColorInfo.bgred} />}
      {canLoad && <Iconfont name="icon-refresh" size={smallText ? 13 : 21} color={ColorInfo.gray80} />}
      <Text style={[styles.text, !smallText && styles.large]}>
        {smallText ?? (state === NoDataToAll ? '暂无数据!' : '点击刷新，获取更多数据')}
      </Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  lower: { marginTop: 23 },
  text: { fontSize: 13, color: ColorInfo.gray80 },
  large: { fontSize: 16 },
});
