/*
 * Shows the spot wines with sorting, a filter panel and a series menu in the title. The filter
 * selection and sort order live in component state, and the loader turns them into request
 * parameters each time it asks for a page. Changes from the title menu, the filter panel and the
 * strip of checked conditions meet in select, which stores the selection and then reloads. Topics
 * and filter conditions come from the store.
 */
import { type ConnectedProps, connect } from 'react-redux';
import type { RootState } from '@/store/selectors';
import { FilterModal, HkAndroidBackComponent, Retrieval, SaleProductType } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { SpotTopicFilterDataActionStartCreate } from '../../store/filter/actions';
import { conditionParams, type FilterSelection, selectionOf } from '../../utils/filterSelection';
import { CheckedStrip } from '../search/CheckedStrip';
import { checkedTitles, filterGroups } from '../search/filterGroups';
import { ProductGrid } from './ProductGrid';
import { defaultSort, type SortState, sortParams, topicProductsLoader } from './productLoaders';
import { SeriesPage } from './SeriesPage';

const { SPOT } = SaleProductType;

/**
 * Kept as a constant of its own so that ConnectedProps can derive the component's prop types from
 * it.
 */
const connector = connect(
  ({ hkRootStore }: RootState) => ({
    // Loaded by the home page, and kept between runs.
    topics: hkRootStore.homeTopicIconDataStore.ResultData,
    conditions: hkRootStore.spotTopicFilterDataStore.ResultData,
  }),
  { SpotTopicFilterDataActionStartCreate },
);

interface State extends SortState {
  selection: FilterSelection;
  showFilterModal: boolean;
}

class SpotWineList extends HkAndroidBackComponent<
  HKPageProps<'SpotWineList'> & ConnectedProps<typeof connector>,
  State
> {
  /**
   * A series passed in the params becomes the initial selection, so the first request is already
   * narrowed to it. Without one, the list of series starts empty. The initialiser may read
   * this.props because the base constructor has run by then.
   */
  override state: State = {
    ...defaultSort,
    selection: selectionOf({
      TopicCategorys: this.props.params.topicCategory ? [this.props.params.topicCategory] : [],
    }),
    showFilterModal: false,
  };
  /**
   * The function reads this.state when called, so later pages use the current filters and sort
   * order. Anything that changes either must reload, or pages of two different queries would end
   * up in one list.
   */
  private readonly products = topicProductsLoader(() => ({
    ...conditionParams(this.state.selection, [SPOT]),
    ...sortParams(this.state),
  }));

  override render() {
    const { topics, conditions, navigation, screenProps } = this.props;
    const { Sort, Direction, selection, showFilterModal } = this.state;
    // With [7] the strip receives no series, and with [7, 9] it receives both. The title menu and
    // the filter panel still get the full selection.
    const series = selection.TopicCategorys;
    // A single series shows in the title instead.
    const titles = checkedTitles(conditions, {
      ...selection,
      TopicCategorys: series.length > 1 ? series : [],
    });
    // The sort handler reloads from the setState callback, since the query reads state that is not
    // yet updated when setState returns. Channel is overridden with null for the filter groups,
    // while the panel and the query are both fixed to SPOT.
    return (
      <SeriesPage
        channel={SPOT}
        topics={topics}
        chosen={series}
        onChoose={TopicCategorys => this.select({ ...selection, TopicCategorys })}
        onBack={() => this.onBack()}
        overlay={
          <FilterModal
            visible={showFilterModal}
            data={filterGroups({ ...conditions, Channel: null }, ['Varietys', 'Grapes', 'TopicCategorys'])}
            checkedFilterData={selection}
            SaleProductType={[SPOT]}
            closeModal={() => this.setState({ showFilterModal: false })}
            onCheckedFilterDataChanged={this.select}
          />
        }
      >
        <Retrieval
          {...{ Sort, Direction }}
          showRating
          showYear
          onRetrievalChange={(Sort, Direction) => this.setState({ Sort, Direction }, this.products.reload)}
          showFilterModal={() => this.setState({ showFilterModal: true })}
        />
        <ProductGrid
          loader={this.products}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          onEndReachedThreshold={0.1}
          header={<CheckedStrip titles={titles} onClear={() => this.select(selectionOf())} />}
        />
      </SeriesPage>
    );
  }

  /**
   * The two requests are independent. The product query is built from state alone, so the list
   * need not wait for the filter conditions to arrive.
   */
  override doSomeThingBeforeDidMount() {
    this.props.SpotTopicFilterDataActionStartCreate(SPOT);
    this.products.reload();
  }

  /**
   * Reloading in the callback makes the request use the new selection; a direct call after
   * setState could still send the old one. The method is an arrow because it is handed to
   * FilterModal bare, and reload is passed bare too, so it must not depend on its caller for
   * "this".
   */
  private select = (selection: FilterSelection) => this.setState({ selection }, this.products.reload);
}

export default connector(SpotWineList);
