import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import type { RootPageProps } from '@/navigation/rootParams';
import {
  wineSelectionFilterDataActions,
  wineSelectionProductCountByFilterConditionsActions,
} from '@/store/filterData/actions';
import type { RootState } from '@/store/selectors';
import { FilterForm } from './FilterForm';
import { remoldData } from './filterSections';
import {
  ALL_SERIES,
  ChannelSaleProduct,
  type Conditions,
  chosenConditions,
  getFilterDataModule,
} from './retrievalModel';

const mapState = (state: RootState) => ({
  filterData: state.wineSelectionFilterDataStore.ResultData,
  count: state.wineSelectionProductCountByFilterConditionsStore.ResultData?.Count || 0,
});
const actions = { ...wineSelectionFilterDataActions, ...wineSelectionProductCountByFilterConditionsActions };

type Props = RootPageProps<'WineSelection'> & ReturnType<typeof mapState> & typeof actions;

/** The filter centre: conditions first, then the search page with their results. */
class WineSelection extends BasePage<Props> {
  override state = { hasFailed: false };
  private readonly productType = Number(this.props.params.productType) || ChannelSaleProduct.xianHuo;
  private readonly noConditions = chosenConditions({ Type: this.productType });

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
          count={this.props.count}
          requestCount={this.props.productCountByFilterConditions_requestStart}
          onApply={this.search}
        />
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadSections();
  }

  private loadSections = () => {
    this.setState({ hasFailed: false });
    this.props.filterData_requestStart({
      module: getFilterDataModule(this.productType),
      topicCategoryId: ALL_SERIES,
      varietyId: 0,
      callBackFailFn: () => this.setState({ hasFailed: true }),
    });
  };

  private search = (conditions: Conditions) =>
    this.props.navigation.navigate('Search', {
      productType: this.productType,
      fromPageType: 'index',
      contentShowViewType: 'searchResultView',
      newRetrievalInitStateParams: conditions,
      ...this.props.params.defaultParams,
    });
}

export default connect(mapState, actions)(WineSelection);
