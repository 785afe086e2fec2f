import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle, whenEntered } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import {
  ColorInfo,
  getSaleProductTypeName,
  HeaderSizeValue,
  HKHeaderWithStatusBar,
  osIsAndroid,
} from '../../hkKitBarrel';
import type { HKSearchTip } from '../../store/filter/types';

interface HeaderProps {
  ref: Ref<TextInputHandle>;
  value: string;
  autoFocus: boolean;
  isEditing: boolean;
  onBack: () => void;
  onFocus: () => void;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
}

export const SearchHeader = ({ isEditing, onBack, onFocus, ...field }: HeaderProps) => (
  <HKHeaderWithStatusBar
    renderHeader={
      <View style={styles.header}>
        <Button style={styles.back} label="后退" onPress={onBack}>
          <Iconfont name="icon-arrow-left" size={21} color={ColorInfo.black3} />
        </Button>
        <View style={styles.box}>
          <Iconfont name="icon-search" size={16} color={ColorInfo.gray9} />
          <TextInput
            {...field}
            {...whenEntered(onFocus)}
            style={styles.field}
            placeholder="葡萄酒搜索"
            placeholderTextColor={ColorInfo.searchPlaceHolder}
            returnKeyType="search"
            clearButtonMode="while-editing"
            autoCapitalize="none"
            autoCorrect={false}
          />
          {osIsAndroid && isEditing && !!field.value && (
            <Button label="清空" hitSlop={8} onPress={() => field.onChangeText('')}>
              <Iconfont name="icon-error" size={16} color={ColorInfo.grayb} />
            </Button>
          )}
        </View>
      </View>
    }
  />
);

interface HistoryProps {
  words: string[];
  onPressWord: (word: string) => void;
  onClear: () => void;
}

export const SearchHistory = ({ words, onPressWord, onClear }: HistoryProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.history}>
    <View style={styles.heading}>
      <Text style={styles.headingText}>最近搜索</Text>
      {words.length > 0 && (
        <Button label="清空搜索记录" hitSlop={10} guard="hk" onPress={onClear}>
          <Iconfont name="icon-trash" size={18} color={ColorInfo.gray9} />
        </Button>
      )}
    </View>
    <View style={styles.words}>
      {words.map(word => (
        <Button key={word} style={styles.word} guard="hk" onPress={() => onPressWord(word)}>
          <Text style={styles.wordText} numberOfLines={1}>
            {word}
          </Text>
        </Button>
      ))}
      {!words.length && <Text style={styles.grey}>暂无搜索历史</Text>}
    </View>
  </ScrollView>
);

export const Suggestions = ({ text, onPress }: { text: string; onPress: (tip: HKSearchTip) => void }) => {
  const tips = useAppSelector(state => state.hkRootStore.searchTipNameStore.ResultData);
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {tips.map((tip, index) => (
        <Button key={index} style={styles.tip} guard="hk" onPress={() => onPress(tip)}>
          <Iconfont name="icon-search" size={14} color={ColorInfo.grayb} />
          <MatchedName tip={tip} text={text} />
          <Text style={styles.grey}>
            {tip.typeName || getSaleProductTypeName(tip.saleProductType ?? undefined)}
          </Text>
        </Button>
      ))}
    </ScrollView>
  );
};

/** The Chinese name, or the English one when only that holds the text. */
const MatchedName = ({ tip, text }: { tip: HKSearchTip; text: string }) => {
  const name = [tip.name, tip.nameEn].find(each => each?.includes(text)) ?? tip.name ?? '';
  const at = name.indexOf(text);
  return (
    <Text style={styles.name} numberOfLines={1}>
      {at < 0 ? name : name.slice(0, at)}
      {at >= 0 && <Text style={styles.match}>{text}</Text>}
      {at >= 0 && name.slice(at + text.length)}
    </Text>
  );
};

const styles = StyleSheet.create({
  header: {
    height: HeaderSizeValue.headerHeight + 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  box: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  field: { flex: 1, minWidth: 0, height: 32, fontSize: 14, color: ColorInfo.black3 },
  history: { padding: 15 },
  heading: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headingText: { fontSize: 15, fontWeight: 'bold', color: ColorInfo.black3 },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 15 },
  word: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  wordText: { fontSize: 13, color: ColorInfo.black3 },
  grey: { fontSize: 12, color: ColorInfo.gray9 },
  tip: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
  name: { flex: 1, fontSize: 14, color: ColorInfo.black3 },
  match: { color: ColorInfo.bgred },
});
