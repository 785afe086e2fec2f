import { createRef } from 'react';
import { connect } from 'react-redux';
import { PagedProductList } from '@/components/product/PagedProductList';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import type { TextInputHandle } from '@/components/ui/Text';
import { ProductTypes } from '@/constants/enums';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { CONTENT_DELAY_MS } from '@/pages/memberShop/contentDelay';
import { type BarState, NewRetrieval } from '@/pages/Retrieval/NewRetrieval';
import { filteredProducts } from '@/pages/Retrieval/productLoaders';
import { type Condition, pageQuery, type RetrievalState, readTabs } from '@/pages/Retrieval/retrievalModel';
import { TabRow } from '@/pages/Retrieval/TabRow';
import { keyboard } from '@/platform/keyboard';
import { osIsIos } from '@/platform/os';
import { currentStore } from '@/store/currentStore';
import { searchPageActions } from '@/store/search/actions';
import type { SearchTip } from '@/store/search/records';
import { searchPopFor } from '@/store/search/searchKeyWordPop/searchPopFor';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { SearchBar, ShopSwitch } from './SearchBar';
import { HistoryAndHotWines, KeywordTips } from './Suggestions';
import { boundSeries, firstSearchState, placeholderOf } from './searchRules';
import { VoiceInput } from './VoiceInput';

const HOT_WINES = 8;

type Props = RootPageProps<'Search'> & typeof searchPageActions;

interface State {
  showScrollView: boolean;
  contentShowViewType: 'searchHistoryAndHotView' | 'keywordTipView' | 'searchResultView';
  /** The text in the box. The keyword of the last search is the filter's `SearchValue`. */
  curKeywordValue: string;
  filter: RetrievalState;
  /** The shop; the switch in the box changes it. */
  enterProductType: number;
  yearSelectedIndex: number;
  isEnglishKeyword: boolean;
  isTyping: boolean;
  isSwitchOpen: boolean;
}

/** One search box above three views: history and hot wines, keyword tips, and results. */
class Search extends BasePage<Props, State> {
  override state: State = {
    showScrollView: false,
    contentShowViewType: 'searchHistoryAndHotView',
    curKeywordValue: '',
    filter: firstSearchState(this.props.params),
    enterProductType: Number(this.props.params.productType) || ProductTypes.ALL,
    yearSelectedIndex: Number(this.props.params.yearSelectedIndex) || 0,
    isEnglishKeyword: false,
    isTyping: false,
    isSwitchOpen: false,
  };
  private readonly nav = pageNavigator(this.props.navigation, 'Search/', this.props.params.parentPageCodeTag);
  private readonly input = createRef<TextInputHandle>();
  private readonly newRetrieval = createRef<NewRetrieval>();
  private readonly yearList = readTabs(this.props.params.yearList);
  private readonly products = filteredProducts(pageIndex =>
    pageQuery(pageIndex, this.state.filter, this.yearList[this.state.yearSelectedIndex]),
  );
  /** Set when the box is focused from the results: "取消" then returns to them. */
  private cancelReturnsToResults = false;

  override render() {
    const { showScrollView, curKeywordValue, filter, enterProductType, isTyping, isSwitchOpen } = this.state;
    const hasSwitch = this.props.params.fromPageType === 'index' && enterProductType !== ProductTypes.FUTURE;
    return (
      <Page
        status={showScrollView ? 'ready' : 'loading'}
        backgroundColor={CommonStyle.bggray}
        avoidKeyboard
        bar={
          <SearchBar
            ref={this.input}
            value={curKeywordValue}
            placeholder={placeholderOf(enterProductType, filter)}
            productType={enterProductType}
            onOpenSwitch={hasSwitch ? () => this.setState({ isSwitchOpen: true }) : undefined}
            onChangeText={this.onChangeText}
            onSubmit={this.onSubmit}
            onFocus={this.onInputFocus}
            onBlur={() => this.setState({ isTyping: false })}
            onCancel={this.cancelSearch}
          />
        }
        footer={osIsIos && <VoiceInput isTyping={isTyping} onText={this.searchWithoutHistory} />}
        overlay={
          isSwitchOpen && (
            <ShopSwitch
              productType={enterProductType}
              onSelect={this.switchShop}
              onClose={() => this.setState({ isSwitchOpen: false })}
            />
          )
        }
      >
        {this.renderView()}
      </Page>
    );
  }

  private renderView() {
    const { contentShowViewType, filter, enterProductType, yearSelectedIndex, isEnglishKeyword } = this.state;
    switch (contentShowViewType) {
      case 'searchHistoryAndHotView':
        return (
          <HistoryAndHotWines
            productType={enterProductType}
            showsHotWines={!boundSeries(filter)}
            onSearch={this.searchKnownKeyword}
            onClear={this.deleteSearchHistory}
          />
        );
      case 'keywordTipView':
        return <KeywordTips isEnglish={isEnglishKeyword} onSelect={this.openTip} />;
      case 'searchResultView':
        return (
          <>
            <TabRow
              guard="main"
              tabs={this.yearList}
              selectedIndex={yearSelectedIndex}
              onSelect={this.selectYear}
            />
            <NewRetrieval
              key={filter.SearchValue}
              ref={this.newRetrieval}
              retrievalInitState={filter}
              newRetrievalHadChanged={this.NewRetrievalCallback}
              year={this.yearList[yearSelectedIndex]}
              disableBlackNameList
            />
            <PagedProductList
              loader={this.products}
              numColumns={filter.SearchValue ? 2 : 1}
              customNavigate={this.nav.navigate}
              StoreId={filter.StoreId}
            />
          </>
        );
    }
  }

  override doSomeThingBeforeDidMount() {
    const { contentShowViewType, searchText } = this.props.params;
    this.after(CONTENT_DELAY_MS, () => {
      const { filter, enterProductType, curKeywordValue } = this.state;
      this.setState({ showScrollView: true });
      if (!boundSeries(filter))
        this.props.getHotProductList_requestStart({
          productType: enterProductType,
          top: HOT_WINES,
          storeId: filter.StoreId,
        });
      // The box is usable during the delay; don't override a customer who was quicker.
      if (curKeywordValue !== '' || this.state.contentShowViewType === 'searchResultView') return;
      if (contentShowViewType === 'searchResultView') this.searchWithoutHistory(String(searchText ?? ''));
      else if (this.props.navigation.isFocused()) this.input.current?.focus();
    });
  }

  private onChangeText = (text: string) => {
    this.setState({
      curKeywordValue: text,
      contentShowViewType: text ? 'keywordTipView' : 'searchHistoryAndHotView',
    });
    this.requestTips(text, boundSeries(this.state.filter));
  };

  private onInputFocus = () => {
    this.setState({ isTyping: true });
    if (this.state.contentShowViewType !== 'searchResultView') return;
    this.cancelReturnsToResults = true;
    this.setState({ contentShowViewType: 'keywordTipView' });
  };

  private cancelSearch = () => {
    const { curKeywordValue, filter } = this.state;
    keyboard.dismiss();
    if (!this.cancelReturnsToResults || curKeywordValue === '') return void this.props.navigation.goBack();
    this.cancelReturnsToResults = false;
    if (curKeywordValue !== filter.SearchValue) this.requestTips(filter.SearchValue);
    this.setState({ curKeywordValue: filter.SearchValue, contentShowViewType: 'searchResultView' });
  };

  private requestTips(keyword: string, topicCategoryId?: Condition | null) {
    if (keyword === '') return;
    this.props.getSearchTipList_requestStart({
      productType: this.state.enterProductType,
      keyword,
      storeId: this.state.filter.StoreId,
      topicCategoryId,
      callBackSuccessFn: isEnglish => this.setState({ isEnglishKeyword: !!isEnglish }),
    });
  }

  /** Shared by all kinds of search. */
  private showResults(keyword: string) {
    keyboard.dismiss();
    this.cancelReturnsToResults = false;
    if (keyword) this.nav.track({ remark: '关键字搜索', traceRoute: `keyword/${keyword}` });
    this.setState(
      ({ filter }) => ({
        curKeywordValue: keyword,
        contentShowViewType: 'searchResultView',
        filter: { ...filter, SearchValue: keyword },
      }),
      this.products.reload,
    );
  }

  private searchAndRemember(keyword: string) {
    this.showResults(keyword);
    this.props.searchHistory_record(this.state.enterProductType, keyword);
  }

  private onSubmit = (text: string) => {
    this.searchAndRemember(text.trim());
    showKeywordAdvert(text.trim());
  };

  /** A history entry or a hot wine. Its tips are ready when the box is focused again. */
  private searchKnownKeyword = (keyword: string) => {
    this.searchAndRemember(keyword);
    this.requestTips(keyword);
    showKeywordAdvert(keyword);
  };

  /** A spoken keyword, or the one that the page was opened with. */
  private searchWithoutHistory = (keyword: string) => {
    this.showResults(keyword);
    showKeywordAdvert(keyword);
  };

  private openTip = (tip: SearchTip) => {
    const { navigation } = this.props;
    if (!tip.ProductId) {
      const keyword = (this.state.isEnglishKeyword ? tip.NameEn : tip.Name) ?? '';
      this.searchAndRemember(keyword);
      return this.requestTips(keyword);
    }
    keyboard.dismiss();
    JumpInterceptor.doJumpInterceptor(tip, navigation).catch(() =>
      navigation.navigate('ProductInfo', {
        productId: tip.ProductId,
        productType: tip.Type === ProductTypes.OFFLINE ? ProductTypes.SPOT : tip.Type,
        productName: tip.Name,
        productNameEn: tip.NameEn,
        productPictureUrls: [],
        storeId: this.state.filter.StoreId,
      }),
    );
  };

  private deleteSearchHistory = () =>
    NoticeUtil.showDialog({
      title: '是否清空历史记录?',
      callbackConfirm: () => this.props.searchHistory_clear(this.state.enterProductType),
    });

  private switchShop = (Type: number) =>
    this.setState(
      ({ filter }) => ({ enterProductType: Type, filter: { ...filter, Type, InitType: Type } }),
      () => {
        const { contentShowViewType, curKeywordValue } = this.state;
        this.newRetrieval.current?.setProductType(Type);
        if (contentShowViewType === 'searchResultView') return this.showResults(curKeywordValue);
        if (contentShowViewType === 'keywordTipView') this.onChangeText(curKeywordValue);
        // "取消" must not return to the other shop's results.
        if (this.cancelReturnsToResults) this.products.reload();
      },
    );

  private selectYear = (yearSelectedIndex: number) =>
    this.setState({ yearSelectedIndex }, this.products.reload);

  private NewRetrievalCallback = (bar: BarState) =>
    this.setState(({ filter }) => ({ filter: { ...filter, ...bar } }), this.products.reload);
}

const showKeywordAdvert = (text: string) => {
  const advert =
    text && searchPopFor(currentStore().getState().searchKeyWordPopStore.searchKeyWordList, { text });
  if (advert) NoticeUtil.openCouponListModal(advert);
};

export default connect(null, searchPageActions)(Search);
