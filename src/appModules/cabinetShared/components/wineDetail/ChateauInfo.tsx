import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { WineTabBar } from '@/components/screen/bars/WineTabBar';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { Picture } from '@/components/ui/Picture';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { Chateau, NamedHtml } from '../../store/records';
import type { CabinetTheme } from '../CabinetTheme';

interface Props {
  theme: CabinetTheme;
  chateau?: Chateau | null;
  area?: NamedHtml | null;
  grapes?: NamedHtml[] | null;
  /** Each page is a card, with the foreign name on a line of its own. */
  asCards?: boolean;
}

const { isEmptyObj, isNullStr } = ExtraUtil;
const MARGIN = 10;
const CARD_PADDING = 10;

/** A wine's winery, region and grapes, each under a tab of its own. */
export const ChateauInfo = ({ theme, chateau, area, grapes, asCards }: Props) => {
  const { width } = useWindowDimensions();
  const [grapeIndex, setGrapeIndex] = useState(0);
  if ([chateau, area, grapes].every(isEmptyObj)) return null;

  const article = ({ chineseName, foreignName, content }: NamedHtml = {}, picture?: string | null) => (
    <>
      <Text style={[styles.title, asCards && styles.cardTitle, { color: theme.text }]}>
        {chineseName}
        {!isNullStr(foreignName) && `${asCards ? '\n' : ''}(${foreignName})`}
      </Text>
      {!!picture && (
        <Picture source={picture} style={[styles.cover, { width: width / 2, height: width / 2 - 15 }]} />
      )}
      {!isNullStr(content) && (
        <HtmlText
          html={content}
          width={width - 2 * (asCards ? MARGIN + CARD_PADDING : MARGIN)}
          style={[styles.html, { color: theme.text }]}
        />
      )}
    </>
  );

  const grapeChips = (
    <View style={styles.chips}>
      {grapes?.map(({ chineseName }, index) => {
        const isSelected = index === grapeIndex;
        return (
          <Button
            key={index}
            style={[styles.chip, { borderColor: isSelected ? theme.accent : theme.muted }]}
            onPress={() => setGrapeIndex(index)}
          >
            <Text style={{ fontSize: 13, color: isSelected ? theme.accent : theme.text }}>{chineseName}</Text>
          </Button>
        );
      })}
    </View>
  );

  const page = (label: string, content: ReactNode, header?: ReactNode) => (
    <TabPage tabLabel={label}>
      <ScrollView>
        <View style={[styles.page, asCards && [styles.card, { backgroundColor: theme.surface }]]}>
          {header}
          {content}
        </View>
      </ScrollView>
    </TabPage>
  );

  const winery = {
    chineseName: chateau?.chateauName,
    foreignName: chateau?.foreginName,
    content: chateau?.chateauSummary,
  };
  return (
    <TabView
      locked
      renderTabBar={bar => (
        <WineTabBar
          {...bar}
          underlineTheme="none"
          backgroundColor={theme.background}
          activeTextColor={theme.accent}
          inactiveTextColor={theme.text}
          style={{ borderBottomColor: theme.surface }}
        />
      )}
    >
      {!isEmptyObj(chateau) && page('酒庄', article(winery, chateau?.coverImageUrl))}
      {area && !isEmptyObj(area) && page('产区', article(area))}
      {!isEmptyObj(grapes) && page('品种', article(grapes?.[grapeIndex]), grapeChips)}
    </TabView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 14, paddingHorizontal: MARGIN, paddingVertical: 16 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  card: { margin: MARGIN, paddingHorizontal: CARD_PADDING, borderRadius: 10 },
  cardTitle: { fontSize: 18 },
  cover: { alignSelf: 'center' },
  html: { fontSize: 14, lineHeight: 23 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { height: 30, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 3 },
});
