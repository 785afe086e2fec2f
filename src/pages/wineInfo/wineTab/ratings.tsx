import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { VintageInfoRecord } from '@/store/wineInfo/records';
import { ColorInfo } from '@/theme/hkColors';
import { defaultValue } from '../defaultValue';
import type { Info } from '../ModelShowInfo';
import { Section } from './Section';

export interface RatingsProps {
  info: VintageInfoRecord;
  onShowInfo(info: Info): void;
}

export const ViewWineScore = ({ info: { pf }, onShowInfo }: RatingsProps) =>
  !!pf?.length && (
    <Section title="评分">
      {pf.map(({ score, year, critic, criticSummary }, key) => (
        <Rating
          key={key}
          result={score}
          year={year}
          judgeLabel="评分者："
          judge={critic}
          about={criticSummary}
          onShowInfo={onShowInfo}
        />
      ))}
    </Section>
  );

export const ViewWinePrize = ({ info: { hj }, onShowInfo }: RatingsProps) =>
  !!hj?.length && (
    <Section title="获奖">
      {hj.map(({ grade, year, agency, agencySummary }, key) => (
        <Rating
          key={key}
          result={grade}
          date={`获奖时间：${orMissing(year)}`}
          year={year}
          judgeLabel="颁奖组织："
          judge={agency}
          about={agencySummary}
          onShowInfo={onShowInfo}
        />
      ))}
    </Section>
  );

const orMissing = (text?: string) => text || defaultValue.sourceItemContent;

interface RatingProps extends Pick<RatingsProps, 'onShowInfo'> {
  result?: string;
  date?: string;
  year?: string;
  judgeLabel: string;
  judge?: string;
  about?: string;
}

const Rating = ({ result, date, year, judgeLabel, judge, about, onShowInfo }: RatingProps) => (
  <View style={styles.entry}>
    <View style={styles.line}>
      <Text style={styles.result}>{orMissing(result)}</Text>
      {!!date && <Text style={[styles.detail, styles.right]}>{date}</Text>}
    </View>
    <View style={styles.line}>
      <Text style={styles.detail}>{`葡萄酒年份：${orMissing(year)}`}</Text>
      <Text
        numberOfLines={1}
        style={[styles.detail, styles.right]}
      >{`${judgeLabel}${orMissing(judge)}`}</Text>
      <Button
        label={`关于${orMissing(judge)}`}
        guard="main"
        hitSlop={12}
        style={styles.help}
        onPress={() => onShowInfo({ title: orMissing(judge), content: orMissing(about) })}
      >
        <Text style={styles.helpText}>?</Text>
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: {
    gap: 6,
    marginHorizontal: 10,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE6,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  result: { flexShrink: 1, fontSize: 17, color: ColorInfo.bgred },
  detail: { fontSize: 12, color: ColorInfo.gray6 },
  right: { flex: 1, textAlign: 'right' },
  help: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorInfo.blue,
  },
  helpText: { fontSize: 11, color: ColorInfo.white },
});
