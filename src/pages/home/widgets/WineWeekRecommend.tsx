import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { MrjdArticle } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  data?: MrjdArticle[];
  customNavigate: CustomNavigate;
}

/** Articles of the knowledge site, one under the other. */
export const WineWeekRecommend = ({ data = [], customNavigate }: Props) =>
  data.map((article, index) => (
    <Button
      guard="main"
      key={index}
      style={styles.row}
      onPress={() =>
        customNavigate(
          'WebViewPage',
          { url: article.urls, title: article.subject, showNavBar: true },
          { traceRoute: 'WineWeekRecommend/', remark: '点击主页面名庄荟萃' },
        )
      }
    >
      <Article {...article} />
    </Button>
  ));

const Article = ({ subject, summary, hitCount, ...article }: MrjdArticle) => {
  const convertList = article.convertList ?? [];
  const title = (
    <Text numberOfLines={2} style={styles.title}>
      {subject}
    </Text>
  );
  const views = (
    <Text numberOfLines={1} style={styles.views}>
      浏览次数：{hitCount}
    </Text>
  );
  if (convertList.length === 3)
    return (
      <>
        {title}
        <View style={styles.pictures}>
          {convertList.map(picture => (
            <Picture key={picture} source={picture} fit="contain" style={styles.third} />
          ))}
        </View>
        {views}
      </>
    );
  return (
    <View style={styles.beside}>
      <View style={styles.words}>
        {title}
        <Text numberOfLines={3} style={styles.summary}>
          {summary}
        </Text>
        {views}
      </View>
      {convertList[0] && <Picture source={convertList[0]} fit="contain" style={styles.single} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    paddingVertical: 13,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
    backgroundColor: CommonStyle.white,
  },
  title: { fontSize: 16, lineHeight: 22 },
  pictures: { marginTop: 8, flexDirection: 'row', gap: 5 },
  third: { flex: 1, height: 90 },
  beside: { flexDirection: 'row', gap: 5 },
  words: { flex: 1 },
  summary: { marginTop: 5, color: CommonStyle.black6, fontSize: 12, lineHeight: 17 },
  single: { width: 100, height: 100 },
  views: { marginTop: 10, color: CommonStyle.black9, fontSize: 12 },
});
