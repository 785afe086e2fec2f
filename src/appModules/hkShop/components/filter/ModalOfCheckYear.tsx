import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { ColorInfo } from '@/theme/hkColors';
import { checkYearData, type Vintage } from '../../data/checkYearData';
import { SheetHeader } from '../SheetHeader';

interface Props {
  checkedYear?: Partial<Vintage>;
  onCheckedYearChanged: (vintage: Vintage) => void;
  closeModal?: () => void;
}

/** The content of the vintage sheet; put it in a bottom `ModalBox`. */
export const ModalOfCheckYear = ({ checkedYear, onCheckedYearChanged, closeModal }: Props) => (
  <View style={styles.sheet}>
    <SheetHeader title="请选择期酒年份" titleStyle={styles.title} onClose={closeModal} />
    <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
      {checkYearData.ResultData.map(vintage => {
        const isChecked = vintage.id === checkedYear?.id;
        return (
          <Button
            key={vintage.id}
            style={styles.row}
            guard="hk"
            onPress={() => isChecked || onCheckedYearChanged(vintage)}
          >
            {isChecked && <Iconfont name="icon-right-bold" size={16} color={ColorInfo.bgred} />}
            <Text style={[styles.year, isChecked && styles.checked]}>{vintage.year}</Text>
          </Button>
        );
      })}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingBottom: screen.bottomInset, backgroundColor: ColorInfo.white },
  title: { fontSize: 17, color: ColorInfo.gray9 },
  list: { maxHeight: 120 },
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
  year: { fontSize: 15, color: ColorInfo.gray9 },
  checked: { color: ColorInfo.bgred },
});
