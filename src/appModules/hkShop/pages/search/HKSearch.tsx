import { createRef } from 'react';
import { type ConnectedProps, connect } from 'react-redux';
import type { TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  ColorInfo,
  FilterModal,
  HKPage,
  Retrieval,
  SaleProductType,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  requstSearchTipNameActionStartCreate,
  SearchTopicFilterDataActionStartCreate,
} from '../../store/filter/actions';
import { searchHistoryUtil } from '../../store/filter/searchHistoryUtil';
import type { HKSearchTip } from '../../store/filter/types';
import { conditionParams, type FilterSelection, selectionOf } from '../../utils/filterSelection';
import { ProductGrid } from '../lists/ProductGrid';
import { defaultSort, type SortState, sortParams, topicProductsLoader } from '../lists/productLoaders';
import { CheckedStrip } from './CheckedStrip';
import { checkedTitles, filterGroups } from './filterGroups';
import { SearchHeader, SearchHistory, Suggestions } from './searchViews';

const HISTORY_SIZE = 10;

const connector = connect(
  (state: RootState) => ({ conditions: state.hkRootStore.searchTopicFilterDataStore.ResultData }),
  {
    SearchTopicFilterDataActionStartCreate,
    requstSearchTipNameActionStartCreate,
  },
);

interface State extends SortState {
  searchContent: string;
  history: string[];
  /** The results; otherwise the history or the suggestions. */
  showProductList: boolean;
  showFilterModal: boolean;
  selection: FilterSelection;
}

class HKSearch extends AndroidBackComponent<HKPageProps<'Search'> & ConnectedProps<typeof connector>, State> {
  private readonly opensOnResults = !!this.props.params.showProductList;
  override state: State = {
    ...defaultSort,
    searchContent: '',
    history: [],
    showProductList: this.opensOnResults,
    showFilterModal: false,
    selection: selectionOf(this.props.params.checkedFilterData),
  };
  /** The text that the results are for. Later pages use it too, whatever the box holds by then. */
  private lastSearchContent = '';
  private readonly field = createRef<TextInputHandle>();
  private readonly products = topicProductsLoader(() => ({
    ...conditionParams(this.state.selection),
    ...sortParams(this.state),
    name: this.lastSearchContent,
  }));

  override render() {
    const { searchContent, history, showProductList, showFilterModal, selection } = this.state;
    return (
      <HKPage
        backgroundColor={showProductList ? ColorInfo.bgf1f2f3 : ColorInfo.white}
        avoidKeyboard
        bar={
          <SearchHeader
            ref={this.field}
            value={searchContent}
            autoFocus={!this.opensOnResults}
            isEditing={!showProductList}
            onBack={() => this.onBack()}
            onFocus={() => this.setState({ showProductList: false })}
            onChangeText={this.onChangeSearchContent}
            onSubmitEditing={this.onSubmitSearchEditing}
          />
        }
        overlay={
          <FilterModal
            visible={showFilterModal}
            data={filterGroups(this.props.conditions, ['Channel', 'Grapes', 'TopicCategorys'])}
            checkedFilterData={selection}
            closeModal={() => this.setState({ showFilterModal: false })}
            onCheckedFilterDataChanged={this.onCheckedFilterDataChanged}
          />
        }
      >
        {showProductList ? (
          this.renderResults()
        ) : searchContent ? (
          <Suggestions text={searchContent} onPress={this.onPressSuggestion} />
        ) : (
          <SearchHistory
            words={history}
            onPressWord={this.onPressHistory}
            onClear={this.onRequstClearHistory}
          />
        )}
      </HKPage>
    );
  }

  private renderResults() {
    const { conditions, navigation, screenProps } = this.props;
    const { Sort, Direction, selection } = this.state;
    return (
      <>
        <Retrieval
          {...{ Sort, Direction }}
          showRating
          showYear
          onRetrievalChange={(Sort, Direction) => this.setState({ Sort, Direction }, this.refreshData)}
          showFilterModal={() => this.setState({ showFilterModal: true })}
        />
        <CheckedStrip
          titles={checkedTitles(conditions, selection)}
          onClear={() => this.onCheckedFilterDataChanged(selectionOf())}
        />
        <ProductGrid
          loader={this.products}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          onEndReachedThreshold={2}
        />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.SearchTopicFilterDataActionStartCreate(SaleProductType.ALL);
    if (this.opensOnResults) this.refreshData();
    this.loadHistory();
  }

  /** Returns to the view that the page opened on before it leaves. */
  override onBack() {
    const { showProductList, searchContent } = this.state;
    if (showProductList === this.opensOnResults) return super.onBack();
    if (this.opensOnResults) {
      this.setState({ showProductList: true, searchContent: this.lastSearchContent || searchContent });
      this.field.current?.blur();
    } else this.setState({ showProductList: false }, () => this.field.current?.focus());
  }

  private refreshData = () => {
    this.lastSearchContent = this.state.searchContent;
    this.products.reload();
  };

  private loadHistory() {
    searchHistoryUtil.getSearchHistoryWithAllType(
      this.state.selection.Channel,
      this.whileMounted(history => this.setState({ history })),
    );
  }

  private saveSearchContent(word?: string | null) {
    const { history, selection } = this.state;
    if (!word || history.includes(word)) return;
    this.setState({ history: [word, ...history].slice(0, HISTORY_SIZE) });
    searchHistoryUtil.pushWithAllType(selection.Channel, word);
  }

  private onChangeSearchContent = (searchName: string) => {
    this.setState({ searchContent: searchName });
    if (searchName)
      this.props.requstSearchTipNameActionStartCreate({ searchName, type: this.state.selection.Channel });
  };

  private onSubmitSearchEditing = () => {
    const selection = selectionOf({ Channel: this.state.selection.Channel });
    this.setState(
      { Sort: defaultSort.Sort, Direction: defaultSort.Direction, selection, showProductList: true },
      this.refreshData,
    );
    this.saveSearchContent(this.state.searchContent);
  };

  private onPressHistory = (word: string) => {
    this.field.current?.blur();
    this.onChangeSearchContent(word);
    this.setState({ showProductList: true }, this.refreshData);
  };

  private onPressSuggestion = ({ id, name }: HKSearchTip) => {
    this.field.current?.blur();
    this.saveSearchContent(name);
    this.props.navigation.navigate('ProductInfo', { data: { id, productName: name } });
  };

  private onRequstClearHistory = () => {
    keyboard.dismiss();
    NoticeUtil.showDialog({
      title: '确定要清空搜索记录？',
      callbackConfirm: () => {
        this.setState({ history: [] });
        searchHistoryUtil.removeHistoryWithAllType(this.state.selection.Channel);
      },
    });
  };

  private onCheckedFilterDataChanged = (selection: FilterSelection) =>
    this.setState({ selection }, () => {
      this.refreshData();
      this.loadHistory();
    });
}

export default connector(HKSearch);
