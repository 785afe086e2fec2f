import { StyleSheet } from 'react-native';
import { toRatings, VintageRatings } from '@/components/product/VintageRatings';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetProductModel } from '../../store/api/records';

export const GradesAndAwards = ({ data }: { data: CabinetProductModel['gradeAwardData'] }) => (
  <VintageRatings
    scores={toRatings(data?.tastingNoteModels, row => ({
      logo: row.logoSrc,
      name: row.chineseName,
      result: row.score,
    }))}
    awards={toRatings(data?.awardModels, row => ({ name: row.chinesename, result: row.awardGrade }))}
    empty={<Text style={styles.empty}>暂无评分获奖</Text>}
    look={styles}
    tabBar={{
      backgroundColor: Colors.black,
      activeTextColor: Colors.gold,
      inactiveTextColor: Colors.whiteD1,
      style: styles.bar,
    }}
  />
);

const styles = StyleSheet.create({
  empty: { marginTop: 120, fontSize: 14, color: Colors.gray78, textAlign: 'center' },
  bar: { borderBottomColor: Colors.black222 },
  vintage: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 14,
    color: Colors.whiteD1,
    backgroundColor: Colors.balck15,
  },
  text: { color: Colors.whiteD1 },
  result: { color: Colors.gold },
});
