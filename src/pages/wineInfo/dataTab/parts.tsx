import type { ReactNode } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { useOwnDrags } from '@/components/ui/pagerLock';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import type { WineArticle } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { defaultValue } from '../defaultValue';
import { WinePicture } from '../WinePicture';
import type { TitledRow } from './wineryRows';

const MARGIN = 15;

interface ArticleProps {
  article: WineArticle;
  chips?: ReactNode;
  /** Shows the default logo when there is no cover. */
  alwaysCover?: boolean;
  /** Replaces the article's own text. */
  children?: ReactNode;
}

/** A winery, region or grape: its names, cover and text. */
export const Article = ({ article, chips, alwaysCover, children }: ArticleProps) => {
  const width = useWindowDimensions().width - 2 * MARGIN;
  const { ChineseName, ForeignName, Cover } = article;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {chips}
      <View>
        <Text style={styles.name}>{ChineseName || defaultValue.name}</Text>
        <Text style={styles.foreignName}>{ForeignName || defaultValue.name}</Text>
      </View>
      {(!!Cover || alwaysCover) && (
        <WinePicture
          uri={Cover && defaultValue.coverPicBaseUrl + Cover}
          style={{ width, height: (width * 2) / 3 }}
        />
      )}
      {children ??
        (article.Content ? (
          <HtmlText html={article.Content} width={width} style={styles.text} />
        ) : (
          <Missing />
        ))}
    </ScrollView>
  );
};

export const Chips = ({
  labels,
  selected,
  onSelect,
}: {
  labels: string[];
  selected: number;
  onSelect(index: number): void;
}) => (
  <ScrollView
    {...useOwnDrags()}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.chipRow}
    contentContainerStyle={styles.chips}
  >
    {labels.map((label, index) => (
      <Button
        key={index}
        guard="main"
        disabled={index === selected}
        style={[styles.chip, index === selected && styles.selectedChip]}
        onPress={() => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          onSelect(index);
        }}
      >
        <Text style={[styles.chipText, index === selected && styles.selectedText]}>{label}</Text>
      </Button>
    ))}
  </ScrollView>
);

export const TitledRowList = ({ data }: { data: TitledRow[] }) => (
  <View>
    {data.map(({ title, content }) => (
      <View key={title} style={styles.row}>
        <Text style={styles.rowTitle}>{`${title} : `}</Text>
        <Text selectable style={styles.rowContent}>
          {content}
        </Text>
      </View>
    ))}
    {data.length === 0 && <Missing />}
  </View>
);

const Missing = () => <Text style={styles.missing}>{defaultValue.sourceItemContent}</Text>;

const styles = StyleSheet.create({
  page: { marginTop: 10, backgroundColor: CommonStyle.white },
  content: { gap: MARGIN, padding: MARGIN, paddingBottom: MARGIN + screen.bottomInset },
  name: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: CommonStyle.black3 },
  foreignName: { marginTop: 4, fontSize: 13, textAlign: 'center', color: CommonStyle.black6 },
  text: { fontSize: 14, lineHeight: 23, color: CommonStyle.black3 },
  missing: { padding: 20, fontSize: 14, textAlign: 'center', color: CommonStyle.black9 },
  chipRow: { flexGrow: 0 },
  chips: { flexGrow: 1, justifyContent: 'center', gap: 8 },
  chip: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: CommonStyle.grayddd,
  },
  selectedChip: { borderColor: CommonStyle.bgred },
  chipText: { fontSize: 13, color: CommonStyle.black3 },
  selectedText: { color: CommonStyle.bgred },
  row: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: CommonStyle.lineColor,
  },
  rowTitle: { width: 116, fontSize: 13, lineHeight: 20, textAlign: 'right', color: CommonStyle.black9 },
  rowContent: { flex: 1, fontSize: 13, lineHeight: 20, color: CommonStyle.black3 },
});
