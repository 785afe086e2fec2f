import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Iconfont } from '@/components/ui/Iconfont';
import { onTextComposition } from '@/platform/textComposition';
import { CabinetPage } from '../../components/CabinetPage';
import { FullScreenRequestStateView } from '../../components/FullScreenRequestStateView';
import { FormField } from '../../components/wineInput/FormRow';
import { SearchResultList } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import { RequestState } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import { AddWineActions } from '../../store/addWine/actions';
import type { BindCandidateWine } from '../../store/api/records';
import { CandidateRow } from './CandidateRow';
import { candidatePage, PAGE_SIZE } from './candidatePage';
import { type Composing, composingAfterKey } from './composing';
import { type ChoiceState, LIST_DELAY_MS, WineChoicePage } from './WineChoicePage';

const connector = connect(null, { getWines: AddWineActions.getAllWinesOfSameChateauByWineId });

type Props = CabinetPageProps<'AllWinesOfSameChateau'> & ConnectedProps<typeof connector>;
type State = ChoiceState & { keyword: string; isListShown: boolean };

/** The other wines of a recognised wine's winery, with a keyword filter. */
class AllWinesOfSameChateau extends WineChoicePage<Props, State> {
  override state: State = { keyword: '', isListShown: false };
  private composing: Composing = { isComposing: false, keyCount: 0 };
  /** The keyword of the loaded pages; the field may be ahead of it while composing. */
  private searchValue = '';
  private readonly wines = new PagedLoader(pageIndex =>
    candidatePage((onSuccess, onError) => {
      const { wineId = '' } = this.props.params;
      this.props.getWines(
        { wineId, searchValue: this.searchValue, pageIndex, pageSize: PAGE_SIZE },
        undefined,
        onSuccess,
        onError,
      );
    }),
  );

  override render() {
    const { keyword, isListShown, selected } = this.state;
    return (
      <CabinetPage title="同酒庄其他酒款" onBack={() => this.onBack()} overlay={this.renderModals()}>
        <View style={styles.filter}>
          <Iconfont name="icon-search" size={16} color={Colors.gray78} />
          <FormField
            clearable
            value={keyword}
            placeholder="关键字过滤"
            returnKeyType="search"
            returnKeyLabel="搜索"
            onKeyPress={({ nativeEvent }) => this.onKeyPress(nativeEvent.key)}
            onChangeText={this.onKeywordChange}
            onSubmitEditing={() => this.search(keyword.trim())}
          />
        </View>
        {isListShown ? (
          <SearchResultList
            loader={this.wines}
            extraData={selected}
            renderItem={this.renderItem}
            onEndReachedThreshold={0.2}
            emptyIcon="icon-tip-full"
            emptyTitle="暂无酒款"
            emptyDescription=""
          />
        ) : (
          <FullScreenRequestStateView state={RequestState.REQUESTING} />
        )}
      </CabinetPage>
    );
  }

  private renderItem = ({ item }: { item: BindCandidateWine }) => (
    <CandidateRow
      {...this.rowProps(item)}
      picture={item.imagePath}
      details={{ 产区: item.areas, 葡萄品种: item.grapes }}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.after(LIST_DELAY_MS, () => this.setState({ isListShown: true }));
    if (onTextComposition) this.keep(onTextComposition(this.onComposition));
    this.wines.reload();
  }

  /** Back to the recognised wines, also when the intake was opened from outside. */
  override onBack() {
    goBackOrLeave({ ...this.props, params: undefined });
  }

  private onKeyPress(key: string) {
    if (!onTextComposition) this.composing = composingAfterKey(this.composing, this.state.keyword, key);
  }

  private onComposition = (isComposing: boolean) => {
    this.composing = { isComposing, keyCount: 0 };
    if (!isComposing && this.state.keyword !== this.searchValue) this.search(this.state.keyword);
  };

  private onKeywordChange = (keyword: string) => {
    if (this.composing.isComposing && keyword) this.setState({ keyword });
    else this.search(keyword);
  };

  private search(keyword: string) {
    this.searchValue = keyword;
    this.setState({ keyword });
    this.wines.reload();
  }
}

export default connector(AllWinesOfSameChateau);

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 15,
    marginVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.black25,
  },
});
