import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { accents } from '@/theme/accents';
import { ColorInfo, VipRankType } from '../../hkKitBarrel';
import type { HKAccount } from '../../store/session/types';
import { formatTime } from '../../utils/formatTime';
import { progressOf, rankIndexOf, rankNameOf, steps } from './rankRules';

interface Props {
  account: HKAccount;
}

const dollars = (amount?: number | null) => `$${(Number(amount) || 0).toFixed(2)}`;

export const RankCard = ({ account }: Props) => {
  const { accountRankType: rank, monetary, nextGradeValue, nextGradeName, vipExpiredTime } = account;
  const isKeepingRank = rank === VipRankType.BLACK_GOLD;
  return (
    <>
      <View style={styles.card}>
        <Text style={styles.rank}>{rankNameOf(account)}</Text>
        {rank !== VipRankType.BLACK_GOLDNew && (
          <Text style={[styles.small, styles.spent]}>
            已累计消费{dollars(monetary)}
            {!!nextGradeName && `，还差${dollars(nextGradeValue)}升级为`}
            <Text style={[styles.small, styles.next]}>{nextGradeName}</Text>
          </Text>
        )}
        {rank !== VipRankType.PPDS && rank !== VipRankType.PPJY && <Progress account={account} />}
      </View>
      <View style={styles.figures}>
        <Figure
          label={isKeepingRank ? '距离保级金额' : '本周期已累计消费'}
          value={dollars(isKeepingRank ? nextGradeValue : monetary)}
        />
        <View style={styles.divider} />
        <Figure
          label="当前等级有效期"
          value={typeof vipExpiredTime === 'number' ? formatTime(vipExpiredTime, 'yyyy年M月d日') : '---'}
        />
      </View>
    </>
  );
};

const Progress = ({ account }: Props) => {
  const column = useWindowDimensions().width / steps.length;
  const length = column * (steps.length - 1);
  const reached = rankIndexOf(account);
  return (
    <View style={styles.progress}>
      <View style={[styles.track, { left: column / 2, width: length }]}>
        <View style={[styles.fill, { width: length * progressOf(account) }]} />
      </View>
      {steps.map(({ name, from }, index) => {
        const color = index <= reached ? ColorInfo.white : accents.gradeMarker;
        return (
          <View key={name} style={styles.step}>
            <Text style={[styles.stepName, { color }]}>{name}</Text>
            <View style={[styles.dot, { backgroundColor: color }]} />
            {from > 0 && (
              <Text style={styles.threshold}>{`年度购买\n$${String(from).replace(/\d{3}$/, ',$&')}+`}</Text>
            )}
          </View>
        );
      })}
    </View>
  );
};

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const NAME_HEIGHT = 26;
const DOT = 12;
const TRACK = 3;

const styles = StyleSheet.create({
  card: { paddingVertical: 22, backgroundColor: ColorInfo.bgred },
  rank: {
    paddingHorizontal: 15,
    fontSize: 22,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ColorInfo.white,
  },
  small: { fontSize: 13, color: ColorInfo.white },
  spent: { marginTop: 10, paddingHorizontal: 10, textAlign: 'center' },
  next: { fontWeight: 'bold', color: ColorInfo.plusText },
  progress: { marginTop: 22, flexDirection: 'row' },
  track: { position: 'absolute', top: NAME_HEIGHT + (DOT - TRACK) / 2, backgroundColor: accents.white30 },
  fill: { height: TRACK, backgroundColor: ColorInfo.white },
  step: { flex: 1, alignItems: 'center' },
  stepName: { height: NAME_HEIGHT, fontSize: 13 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  threshold: { marginTop: 8, fontSize: 11, lineHeight: 15, textAlign: 'center', color: accents.white85 },
  figures: { marginBottom: 10, paddingVertical: 14, flexDirection: 'row', backgroundColor: ColorInfo.white },
  figure: { flex: 1, alignItems: 'center', gap: 6 },
  divider: { width: 1, backgroundColor: ColorInfo.grayEF },
  label: { fontSize: 12, color: ColorInfo.gray9 },
  value: { fontSize: 16, color: ColorInfo.bgred },
});
