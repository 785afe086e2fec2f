import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import type { RootPageProps, RootParams } from '@/navigation/rootParams';
import {
  wineSelectionFilterDataActions,
  wineSelectionProductCountByFilterConditionsActions,
} from '@/store/filterData/actions';
import type { RootState } from '@/store/selectors';
import { FilterForm } from './FilterForm';
import { remoldData } from './filterSections';
import { countOfVintage } from './productLoaders';
import {
  ALL_SERIES,
  ChannelSaleProduct,
  type Conditions,
  chosenConditions,
  getFilterDataModule,
  readTabs,
} from './retrievalModel';

const mapState = (state: RootState) => ({
  filterData: state.wineSelectionFilterDataStore.ResultData,
  count: state.wineSelectionProductCountByFilterConditionsStore.ResultData?.Count || 0,
});
const actions = { ...wineSelectionFilterDataActions, ...wineSelectionProductCountByFilterConditionsActions };

type Props = RootPageProps<'WineSelection'> & ReturnType<typeof mapState> & typeof actions;

interface State {
  hasFailed: boolean;
  countOfVintage: number;
}

/** The page whose sections the store holds: another filter centre may open above it. */
let owner: symbol | undefined;

/** The filter centre: conditions first, then the search page with their results. */
class WineSelection extends BasePage<Props, State> {
  override state: State = { hasFailed: false, countOfVintage: 0 };
  private readonly productType = Number(this.props.params.productType) || ChannelSaleProduct.xianHuo;
  private readonly noConditions = chosenConditions({ Type: this.productType });
  /** Extra params for the search page. */
  private readonly defaultParams = this.props.params.defaultParams as RootParams['Search'] | undefined;
  /** The vintage tab on which the search page will open. */
  private readonly year = readTabs(this.defaultParams?.yearList)[
    Number(this.defaultParams?.yearSelectedIndex) || 0
  ];
  private readonly id = Symbol();
  private countId = 0;

  override render() {
    return (
      <Page title="选酒中心">
        <FilterForm
          sections={remoldData(this.props.filterData)}
          status={this.state.hasFailed ? 'failed' : this.props.filterData ? 'ready' : 'loading'}
          onRetry={this.loadSections}
          weight={1}
          initialConditions={this.noConditions}
          resetConditions={this.noConditions}
          count={this.year ? this.state.countOfVintage : this.props.count}
          requestCount={this.requestCount}
          onApply={this.search}
        />
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadSections();
    this.onFocus(() => owner !== this.id && this.loadSections());
  }

  private loadSections = () => {
    owner = this.id;
    this.setState({ hasFailed: false });
    this.props.filterData_requestStart({
      module: getFilterDataModule(this.productType),
      topicCategoryId: ALL_SERIES,
      varietyId: 0,
      callBackFailFn: () => this.setState({ hasFailed: true }),
    });
  };

  private requestCount = (conditions: Conditions) => {
    if (!this.year) return this.props.productCountByFilterConditions_requestStart(conditions);
    const id = ++this.countId;
    countOfVintage(conditions, this.year).then(
      count => id === this.countId && this.setState({ countOfVintage: count }),
      console.warn,
    );
  };

  private search = (conditions: Conditions) =>
    this.props.navigation.navigate('Search', {
      productType: this.productType,
      fromPageType: 'index',
      contentShowViewType: 'searchResultView',
      newRetrievalInitStateParams: conditions,
      ...this.defaultParams,
    });
}

export default connect(mapState, actions)(WineSelection);
