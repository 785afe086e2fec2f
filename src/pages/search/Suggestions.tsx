import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { withHits } from '@/components/product/ProductName';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { SearchTip } from '@/store/search/records';
import { historyOf } from '@/store/search/searchHistory';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { productTypeText } from './searchRules';

interface HistoryProps {
  productType: number;
  showsHotWines: boolean;
  onSearch: (keyword: string) => void;
  onClear: () => void;
}

export const HistoryAndHotWines = ({ productType, showsHotWines, onSearch, onClear }: HistoryProps) => {
  const history = useAppSelector(state => state.searchHistoryListStore[historyOf(productType)]);
  const hotWines = useAppSelector(state => state.hotProductListStore.productList).filter(Boolean);
  return (
    <List>
      <View style={styles.heading}>
        <Text style={styles.headingText}>最近搜索历史</Text>
        {history.length > 0 && (
          <Button label="清空历史记录" hitSlop={10} onPress={onClear}>
            <Iconfont name="icon-trash" size={18} color={CommonStyle.black9} />
          </Button>
        )}
      </View>
      <View style={styles.chips} testID="search-history">
        {history.map(keyword => (
          <Button key={keyword} guard="main" style={styles.chip} onPress={() => onSearch(keyword)}>
            <Text numberOfLines={1} style={styles.chipText}>
              {keyword}
            </Text>
          </Button>
        ))}
        {history.length === 0 && (
          <Text style={styles.noHistory}>{productTypeText(productType)}暂无搜索历史！</Text>
        )}
      </View>
      {showsHotWines && (
        <>
          <View style={styles.heading}>
            <Text style={styles.headingText}>热门酒款</Text>
          </View>
          {hotWines.map((name, index) => (
            <Row key={index} name={name} onPress={() => onSearch(name)} />
          ))}
        </>
      )}
    </List>
  );
};

export const KeywordTips = ({
  isEnglish,
  onSelect,
}: {
  isEnglish: boolean;
  onSelect: (tip: SearchTip) => void;
}) => {
  const tips = useAppSelector(state => state.searchTipListStore.productList).filter(Boolean);
  return (
    <List>
      {tips.map((tip, index) => (
        <Row
          key={index}
          name={
            isEnglish ? withHits(tip.HighlighterNameEn, tip.NameEn) : withHits(tip.HighlighterName, tip.Name)
          }
          tag={tip.TypeStr}
          onPress={() => onSelect(tip)}
        />
      ))}
    </List>
  );
};

const List = ({ children }: { children: ReactNode }) => (
  <ScrollView style={styles.list} keyboardDismissMode="on-drag" keyboardShouldPersistTaps="always">
    {children}
  </ScrollView>
);

const Row = ({ name, tag, onPress }: { name: ReactNode; tag?: string; onPress: () => void }) => (
  <Button guard="main" style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {!!tag && (
      <View style={styles.tag}>
        <Text style={styles.tagText}>{tag}</Text>
      </View>
    )}
  </Button>
);

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: 15, backgroundColor: CommonStyle.white },
  heading: {
    height: 44,
    marginTop: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  headingText: { fontSize: 15, fontWeight: 'bold' },
  chips: { gap: 10, marginBottom: 6, flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    height: 28,
    maxWidth: '100%',
    paddingHorizontal: 12,
    borderRadius: 14,
    justifyContent: 'center',
    backgroundColor: CommonStyle.grayf1f2f3,
  },
  chipText: { fontSize: 13 },
  noHistory: { fontSize: 13, color: CommonStyle.black9 },
  row: {
    height: 40,
    gap: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: CommonStyle.grayEEE,
  },
  name: { flex: 1, fontSize: 14 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: CommonStyle.grayf1f2f3,
  },
  tagText: { fontSize: 11, color: CommonStyle.black6 },
});
