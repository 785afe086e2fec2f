import { createRef, PureComponent } from 'react';
import { View } from 'react-native';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { currentStore } from '@/store/currentStore';
import { filterDataActions } from '@/store/filterData/actions';
import type { FilterDataResult, FilterOption } from '@/store/filterData/records';
import type { SectionsStatus } from './FilterForm';
import { FilterPageNew } from './FilterPageNew';
import {
  FilterDataTitle,
  getAllCheckedItemNames,
  getFilterItemShowBlackNameList,
  remoldData,
  sectionsStatus,
  withoutCounts,
} from './filterSections';
import {
  asList,
  ChannelSaleProduct,
  type Conditions,
  chosenConditions,
  getFilterDataModule,
  type RetrievalState,
  SortDirection,
  sortAfterTap,
  type ValueTab,
} from './retrievalModel';
import { ChosenRow, SortRow } from './SortRow';

export type BarState = Conditions &
  Pick<RetrievalState, 'Sort' | 'Direction' | 'StoreId' | 'SearchValue' | 'Capacity'>;

interface Props {
  /** Read once, when the bar mounts. */
  retrievalInitState: RetrievalState;
  /** Called after every sort tap and every applied filter. */
  newRetrievalHadChanged: (state: BarState) => void;
  /** Shows every section, with the options of the whole shop. */
  disableBlackNameList?: boolean;
  /** The page's selected vintage tab, which narrows the count too. */
  year?: ValueTab;
  setSubTopicList?: (subSeries: FilterOption[]) => void;
}

interface State {
  bar: BarState;
  /** What "重置" and "清除" return to. */
  resetConditions: Conditions;
  hiddenTitles: string[];
  status: SectionsStatus;
  ResultData?: FilterDataResult | null;
}

const barStateOf = (state: RetrievalState): BarState => ({
  ...chosenConditions(state),
  Sort: state.Sort,
  Direction: state.Direction || SortDirection.ascOrder,
  StoreId: state.StoreId,
  SearchValue: state.SearchValue,
  Capacity: state.Capacity,
});

/** The sort and filter bar above a product list. The page decides what a change does. */
export class NewRetrieval extends PureComponent<Props, State> {
  private readonly filterPageNew = createRef<ModalBoxHandle>();
  private readonly initial = this.props.retrievalInitState;
  /** 0 when the list spans several shops. */
  private readonly productType = asList(this.initial.Type).length === 1 ? asList(this.initial.Type)[0]! : 0;
  private requestId = 0;
  private reloadSections = () => {};

  override state: State = {
    status: 'loading',
    bar: barStateOf(this.initial),
    resetConditions: chosenConditions({
      Type: this.initial.InitType ?? this.initial.Type,
      VarietyIds: this.initial.InitVarietyIds,
      TopicCategoryIds: this.initial.InitTopicCategoryIds,
    }),
    hiddenTitles: this.props.disableBlackNameList ? [] : getFilterItemShowBlackNameList(this.initial),
  };

  override render() {
    const { bar, resetConditions, hiddenTitles, status, ResultData } = this.state;
    const sections = remoldData(ResultData, hiddenTitles);
    // The customer didn't choose the page's own shop, and "清除" couldn't remove it.
    const isOwnShop = String(bar.Type) === String(resetConditions.Type);
    const names = getAllCheckedItemNames(isOwnShop ? { ...bar, Type: [] } : bar, sections);
    // The filter request can't name the airport shop: its counts are the stock shop's.
    const filterData = this.productType === ChannelSaleProduct.airport ? withoutCounts(sections) : sections;
    return (
      <View>
        <SortRow
          Sort={bar.Sort}
          Direction={bar.Direction}
          showsYear={this.productType !== ChannelSaleProduct.future}
          onSort={sort => this.change(sortAfterTap(bar, sort))}
          onFilter={() => this.filterPageNew.current?.open()}
        />
        {names.length > 0 && <ChosenRow names={names} onClear={() => this.change(resetConditions)} />}
        <FilterPageNew
          ref={this.filterPageNew}
          filterData={filterData}
          status={status}
          onRetry={() => this.reloadSections()}
          year={this.props.year}
          retrievalInitState={bar}
          resetConditions={resetConditions}
          newRetrievalHadChanged={this.change}
        />
      </View>
    );
  }

  override componentDidMount() {
    this.loadSections(this.state.bar, !!this.props.disableBlackNameList);
  }

  override componentWillUnmount() {
    this.requestId++;
  }

  /** Moves to another series, and clears the filter. */
  updataTopicCategoryIds(id: number) {
    const series = FilterDataTitle.TopicCategorys;
    const others = this.state.hiddenTitles.filter(title => title !== series);
    const resetConditions = { ...this.state.resetConditions, TopicCategoryIds: [id] };
    this.setState({ resetConditions, hiddenTitles: id > 0 ? [...others, series] : others });
    this.change(resetConditions);
    this.loadSections({ ...this.state.bar, ...resetConditions }, false);
  }

  /** Moves to another bottle size, and clears the filter. */
  updataCapacity(Capacity: string) {
    this.change({ ...this.state.resetConditions, Capacity });
    this.loadSections({ ...this.state.bar, Capacity }, true);
  }

  /** Doesn't call the page back, and keeps the sections. */
  setProductType(type: number) {
    this.setState(({ bar, resetConditions }) => ({
      bar: { ...bar, Type: [type] },
      resetConditions: { ...resetConditions, Type: [type] },
    }));
  }

  /** Doesn't call the page back. */
  initRetrievalStateAndFilteredCondition() {
    this.setState({ bar: barStateOf(this.initial) });
  }

  private change = (change: Partial<BarState>) =>
    this.setState(
      ({ bar }) => ({ bar: { ...bar, ...change } }),
      () => this.props.newRetrievalHadChanged(this.state.bar),
    );

  private loadSections(bar: BarState, forWholeShop: boolean) {
    const { TopicCategoryIds, VarietyIds, Capacity } = bar;
    this.reloadSections = () => this.loadSections(bar, forWholeShop);
    const id = ++this.requestId;
    currentStore().dispatch(
      filterDataActions.filterData_requestStart({
        module: getFilterDataModule(this.productType),
        topicCategoryId: forWholeShop ? 0 : TopicCategoryIds[0],
        varietyId: forWholeShop ? 0 : VarietyIds[0],
        Capacity,
        callBack: phase => {
          if (id !== this.requestId) return;
          const ResultData = phase.responseData?.ResultData;
          this.setState({ ResultData, status: sectionsStatus(phase) });
          if (ResultData?.SubTopicCategorys) this.props.setSubTopicList?.(ResultData.SubTopicCategorys);
        },
      }),
    );
  }
}
