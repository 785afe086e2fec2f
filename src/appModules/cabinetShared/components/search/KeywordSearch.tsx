import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '@/components/screen/Screen';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle, whenEntered } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import { reportError } from '@/platform/reportError';
import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';
import type { keywordHistory } from '../../utils/keywordHistory';
import type { CabinetTheme } from '../CabinetTheme';

interface KeywordSearchProps extends ScreenProps {
  theme: CabinetTheme;
  history: ReturnType<typeof keywordHistory>;
  /** A known keyword keeps its place in the history. Otherwise every search goes to the front. */
  keepsHistoryOrder?: boolean;
  placeholder: string;
  /** Adds a back arrow before the field. */
  onBack?: () => void;
  /** The button after the field. */
  action: { text: string; onPress: (keyword: string, submit: () => void) => void };
  clearDialog?: NoticeDialogOptions;
  onSearch: (keyword: string) => void;
  /** The results. */
  children: ReactNode;
}

interface State {
  keyword: string;
  searchHistoryList: string[];
  searchResultVisible: boolean;
}

const KEYBOARD_CLOSING_MS = 300;

/** A search page below its status bar: the field, and the recent keywords or the results. */
export class KeywordSearch extends Screen<KeywordSearchProps, State> {
  override state: State = { keyword: '', searchHistoryList: [], searchResultVisible: false };
  private readonly field = createRef<TextInputHandle>();

  override render() {
    const { theme, placeholder, onBack, action, children } = this.props;
    const { keyword, searchResultVisible } = this.state;
    return (
      <View style={styles.fill}>
        <View style={styles.header}>
          {onBack && (
            <Button label="返回" style={styles.back} onPress={onBack}>
              <Iconfont name="icon-arrow-left" size={21} color={theme.text} />
            </Button>
          )}
          <View style={[styles.field, { backgroundColor: theme.surface }]}>
            <Iconfont name="icon-search" size={16} color={theme.muted} />
            <TextInput
              ref={this.field}
              autoFocus
              value={keyword}
              placeholder={placeholder}
              placeholderTextColor={theme.muted}
              returnKeyType="search"
              returnKeyLabel="搜索"
              style={[styles.input, { color: theme.text }]}
              onChangeText={text => this.setState({ keyword: text })}
              {...whenEntered(() => this.setState({ searchResultVisible: false }))}
              onSubmitEditing={this.submit}
            />
            {!searchResultVisible && keyword !== '' && (
              <Button label="清空" hitSlop={10} onPress={() => this.setState({ keyword: '' })}>
                <Iconfont name="icon-closed" size={16} color={theme.muted} />
              </Button>
            )}
          </View>
          <Button style={styles.action} onPress={() => action.onPress(keyword, this.submit)}>
            <Text style={[styles.title, { color: theme.text }]}>{action.text}</Text>
          </Button>
        </View>
        {searchResultVisible ? children : this.renderHistory()}
      </View>
    );
  }

  private renderHistory() {
    const { theme } = this.props;
    const { searchHistoryList } = this.state;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.history}>
        <View style={styles.heading}>
          <Text style={[styles.title, { color: theme.text }]}>最近搜索</Text>
          {searchHistoryList.length > 0 && (
            <Button label="清空搜索记录" guard="main" hitSlop={12} onPress={this.confirmClearing}>
              <Iconfont name="icon-trash" size={18} color={theme.muted} />
            </Button>
          )}
        </View>
        {searchHistoryList.length === 0 && (
          <Text style={[styles.empty, { color: theme.muted }]}>暂无搜索历史</Text>
        )}
        <View style={styles.chips}>
          {searchHistoryList.map((keyword, index) => (
            <Button
              key={index}
              guard="main"
              style={[styles.chip, { backgroundColor: theme.surface }]}
              onPress={() => this.repeat(keyword, index)}
            >
              <Text style={[styles.chipText, { color: theme.text }]} numberOfLines={1}>
                {keyword}
              </Text>
            </Button>
          ))}
        </View>
      </ScrollView>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.history.getHistory().then(
      this.whileMounted(list => this.setState({ searchHistoryList: list ?? [] })),
      () => {},
    );
  }

  protected override handleBackButton() {
    return false;
  }

  private submit = () => {
    const { keyword, searchHistoryList } = this.state;
    const isKept = this.props.keepsHistoryOrder && searchHistoryList.includes(keyword);
    if (keyword.trim() && !isKept) this.saveHistory([keyword, ...searchHistoryList]);
    this.search(keyword.trim());
  };

  private repeat(keyword: string, index: number) {
    if (!this.props.keepsHistoryOrder)
      this.saveHistory([keyword, ...this.state.searchHistoryList.filter((_, other) => other !== index)]);
    this.search(keyword);
  }

  private search(keyword: string) {
    this.field.current?.blur();
    this.setState({ keyword, searchResultVisible: true });
    this.props.onSearch(keyword);
  }

  private saveHistory(searchHistoryList: string[]) {
    this.setState({ searchHistoryList });
    this.props.history.pushHistory(searchHistoryList).catch(reportError);
  }

  private confirmClearing = () => {
    keyboard.dismiss();
    this.after(KEYBOARD_CLOSING_MS, () =>
      NoticeUtil.showDialog({
        title: '确定要清空搜索记录？',
        ...this.props.clearDialog,
        callbackConfirm: () => {
          this.setState({ searchHistoryList: [] });
          this.props.history.clearHistory().catch(reportError);
        },
      }),
    );
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { height: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 15 },
  back: { width: 32, height: 48, justifyContent: 'center' },
  field: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  input: { flex: 1, minWidth: 0, height: 32, fontSize: 14 },
  action: { height: 48, paddingHorizontal: 15, justifyContent: 'center' },
  title: { fontSize: 15 },
  history: { paddingHorizontal: 15 },
  heading: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  empty: { marginTop: 30, fontSize: 14, textAlign: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { maxWidth: '100%', height: 30, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 15 },
  chipText: { fontSize: 13 },
});
