import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';

export const AvailableCouponsNotice = ({ onPress }: { onPress: () => void }) => {
  const count = useAppSelector(
    state => state.hkRootStore.couponStore.availableCouponsRequest.couponList.length,
  );
  if (!count) return null;
  return (
    <Button guard="hk" style={styles.row} onPress={onPress}>
      <View style={styles.mark}>
        <Text style={styles.markText}>券</Text>
      </View>
      <Text style={styles.text}>
        您有<Text style={styles.count}>{count}</Text>张待领取的代金券
      </Text>
      <Text style={styles.link}>去领取</Text>
      <Iconfont name="icon-arrow-right" size={14} color={ColorInfo.gray9} />
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    height: 42,
    marginTop: 10,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: ColorInfo.white,
  },
  mark: { paddingHorizontal: 6, borderRadius: 2, backgroundColor: ColorInfo.bgred },
  markText: { fontSize: 11, lineHeight: 16, color: ColorInfo.white },
  text: { flex: 1, marginLeft: 8, fontSize: 14 },
  count: { fontSize: 14, color: ColorInfo.bgred },
  link: { fontSize: 13, color: ColorInfo.gray9 },
});
