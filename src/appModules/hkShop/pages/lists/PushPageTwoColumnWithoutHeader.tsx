/*
 * Shows a paged product grid for the push type carried in the route params. A SliceLoader joins
 * the grid to the store: it reads the push list slice through the selector and sends its reset and
 * page requests through the connected actions. The first load starts from the mount hook, and
 * later pages come from the grid asking the same loader for more.
 */
import { connect } from 'react-redux';
import { SliceLoader } from '@/components/screen/SliceLoader';
import type { RootState } from '@/store/selectors';
import { getPushTypeName, HKPage, HkAndroidBackComponent } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { listOf } from '../../store/kit/listOf';
import {
  requstPushListPageDataActionResetCreate,
  requstPushListPageDataActionStartCreate,
} from '../../store/productList/actions';
import { ProductGrid } from './ProductGrid';
import { PAGE_SIZE } from './productLoaders';

const actions = { requstPushListPageDataActionResetCreate, requstPushListPageDataActionStartCreate };

const selectProducts = (state: RootState) => listOf(state.hkRootStore.pushListPageDataStore);

/** A list that the server names by its push type, such as new arrivals. */
class PushPageTwoColumnWithoutHeader extends HkAndroidBackComponent<
  HKPageProps<'PushPageTwoColumnWithoutHeader'> & typeof actions
> {
  private readonly products = new SliceLoader({
    select: selectProducts,
    reset: () => this.props.requstPushListPageDataActionResetCreate(),
    // Params are looked up when a page is requested, not when the loader is built, so the arrow
    // must keep reading this.props.
    request: page =>
      this.props.requstPushListPageDataActionStartCreate({
        pushType: this.props.params.pushType,
        page,
        size: PAGE_SIZE,
      }),
  });

  override render() {
    // An empty headerTitle counts as missing, so the title then comes from the push type.
    const { pushType, headerTitle } = this.props.params;
    return (
      <HKPage
        title={String(headerTitle || getPushTypeName(pushType))}
        status={pushType ? 'ready' : 'failed'}
        onBack={() => this.onBack()}
      >
        <ProductGrid loader={this.products} navigation={this.props.navigation} onEndReachedThreshold={2} />
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    // This is the same test that picks the status in render: without a push type the page is
    // marked failed and no request goes out, so the two must change together.
    if (this.props.params.pushType) this.products.reload();
  }
}

export default connect(null, actions)(PushPageTwoColumnWithoutHeader);
