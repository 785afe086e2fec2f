/*
 * Shows the cross-border shop by filling in what `ShopTabPage` leaves open: its constants, its
 * first-screen request and the blocks above the product list. The base class calls
 * `loadFirstScreen` when the page starts; the answer lands in `state.firstScreen`, and the next
 * render passes it to the blocks. The purchase-process picture comes from the Redux store instead.
 */
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { Picture } from '@/components/ui/Picture';
import { ProductTypes } from '@/constants/enums';
import type { RootState } from '@/store/selectors';
import { CategoryPanel } from './CategoryPanel';
import { RecommendColumn } from './RecommendColumn';
import { ShopTabPage, type ShopTabProps, shopTabActions } from './ShopTabPage';

const mapState = (state: RootState) => ({
  purchaseProcess: state.newOverseaShopIndexPageProductListStore.purchaseProcess,
});

type Props = ShopTabProps & ReturnType<typeof mapState>;

/** The cross-border shop. Links name it with this spelling. */
class OverseaShopInex extends ShopTabPage<Props> {
  constructor(props: Props) {
    super(props, {
      title: '跨境商城',
      productType: ProductTypes.CROSS_BORDER,
      pageCodeTag: 'OverseaShopInex/',
      pageType: 'overseaShopIndex',
      pageCode: 'App_OverseaShop_Home',
      shownAgainEvent: 'overseaShopIndexUpdateRender',
    });
  }

  /**
   * Runs inside the base class's render, as part of the list's header. `firstScreen` is undefined
   * until the request succeeds, so the adverts and columns get undefined data at first.
   */
  protected override renderBlocks() {
    const { firstScreen } = this.state;
    const { navigate } = this.nav;
    return (
      <>
        <AdvertsSwiper data={firstScreen?.Adverts} customNavigate={navigate} />
        <Picture source={this.props.purchaseProcess.PictureUrl} fit="contain" style={styles.process} />
        <CategoryPanel productType={ProductTypes.CROSS_BORDER} customNavigate={navigate} />
        <RecommendColumn data={firstScreen?.RecommendColumn} customNavigate={navigate} />
      </>
    );
  }

  protected override loadFirstScreen() {
    this.props.firstScreen_requestStart({
      type: ProductTypes.CROSS_BORDER,
      callBackSuccessFn: firstScreen => this.setState({ firstScreen }),
    });
  }
}

/**
 * A picture 360 wide is 360 / 3 = 120 high.
 */
const styles = StyleSheet.create({ process: { aspectRatio: 3, marginBottom: 5 } });

export default connect(mapState, shopTabActions)(OverseaShopInex);
