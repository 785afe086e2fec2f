import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { type HtmlNode, parseHtml } from '@/components/ui/parseHtml';
import type { PageOpener } from '@/navigation/pageNavigator';
import type { Grade, UserGradeModel } from '@/store/accountIndex/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { gradeLadder } from './gradeLadder';

interface Props extends UserGradeModel {
  nav: PageOpener;
}

/** A progress bar across all member grades. */
export const GradeBar = ({ gradeList, gradePercentageValue, nav }: Props) => {
  const window = useWindowDimensions();
  const width = window.width * 0.9;
  const ladder = gradeLadder(gradeList.length, gradePercentageValue, width);
  const open = ({ url, title, gradeName }: Grade) =>
    nav.navigate(
      'WebViewPage',
      { url, title: title || `${textOf(parseHtml(gradeName ?? '', 0))}权益`, showNavBar: true },
      { remark: '点击个人中心会员等级说明' },
    );
  return (
    <View style={[styles.bar, { width }]}>
      <View style={styles.track}>
        <View style={[styles.filled, { width: width * gradePercentageValue }]} />
      </View>
      {ladder.map(({ x, isReached }, index) => (
        <View key={index} style={[styles.marker, isReached && styles.reached, { left: x - MARKER / 2 }]} />
      ))}
      <View style={styles.labels}>
        {gradeList.map((grade, index) => {
          const { labelWidth, isReached } = ladder[index]!;
          const align = { textAlign: index === 0 ? 'left' : 'right' } as const;
          const size = { fontSize: window.width < 360 ? 10 : 11 };
          return (
            <Button
              guard="main"
              key={index}
              style={{ width: labelWidth }}
              disabled={!ExtraUtil.isHttpStartUrl(grade.url)}
              onPress={() => open(grade)}
            >
              <HtmlText
                html={grade.gradeName ?? ''}
                style={[styles.name, size, isReached && styles.reachedName, align]}
              />
              {[grade.conditionTitle, grade.conditionText].map(
                (condition, line) =>
                  !ExtraUtil.isNullStr(condition) && (
                    <HtmlText key={line} html={condition} style={[styles.condition, align]} />
                  ),
              )}
            </Button>
          );
        })}
      </View>
    </View>
  );
};

/** A page's title has no markup. */
const textOf = (nodes: HtmlNode[]): string =>
  nodes.map(node => (typeof node === 'string' ? node : textOf(node.children))).join('');

const MARKER = 10;
const HEIGHT = 3;

const styles = StyleSheet.create({
  bar: { marginTop: 18, alignSelf: 'center' },
  track: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: accents.white30,
  },
  filled: { height: HEIGHT, backgroundColor: CommonStyle.white },
  marker: {
    position: 'absolute',
    top: (HEIGHT - MARKER) / 2,
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    backgroundColor: accents.gradeMarker,
    transform: [{ scale: 0.6 }],
  },
  reached: { backgroundColor: CommonStyle.white, transform: [{ scale: 1 }] },
  labels: { marginTop: 9, flexDirection: 'row' },
  name: { color: accents.white60 },
  reachedName: { color: CommonStyle.white },
  condition: { marginTop: 1, fontSize: 9, color: accents.white60 },
});
