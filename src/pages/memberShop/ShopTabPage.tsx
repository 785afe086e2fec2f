/*
 * Runs a shop's tab page: a header, the subclass's blocks, and a paged list of recommended
 * products below them. On start it asks for the first screen at once, and after `CONTENT_DELAY_MS`
 * it shows the content, loads the first page of products and announces the page code for its
 * popup. `PagedLoader` fetches each page through `loadPage`, which wraps a Redux action in a
 * promise. A subclass hands its constants to the constructor, supplies the blocks and the
 * first-screen request, and must be connected with `shopTabActions`.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedProductList, type PagedProductListHandle } from '@/components/product/PagedProductList';
import { SectionTitle } from '@/components/product/SectionTitle';
import { BasePage } from '@/components/screen/BasePage';
import { useListState } from '@/components/screen/PagedList';
import { type ListLoader, PagedLoader, type PageResult } from '@/components/screen/PagedLoader';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { CommonParams, RootParams } from '@/navigation/rootParams';
import { mainPageActions, type RecommendedProductsParams } from '@/store/mainPage/actions';
import { memberShopIndexPageActions } from '@/store/memberShopIndexPage/actions';
import type { ShopFirstScreenData } from '@/store/memberShopIndexPage/records';
import type { ProductItemModel } from '@/store/productList/records';
import type { MicrophoneResult } from '@/utils/device/permissionGates';
import { eventBus } from '@/utils/eventBus';
import { CONTENT_DELAY_MS } from './contentDelay';
import { ShopFrame } from './ShopFrame';

/**
 * The base class calls the product action itself, while the first-screen action is there for the
 * subclasses' `loadFirstScreen`.
 */
export const shopTabActions = {
  firstScreen_requestStart: memberShopIndexPageActions.firstScreen_requestStart,
  requestStart_AIRecommendProductBySkip: mainPageActions.requestStart_AIRecommendProductBySkip,
};

export type ShopTabProps = TabPageProps<RootParams, unknown, CommonParams> & typeof shopTabActions;

/**
 * The constants that tell one shop from another. They are fixed for the life of the page.
 */
interface Shop {
  title: string;
  productType: number;
  pageCodeTag: string;
  /** Selects the recommended products. */
  pageType: RecommendedProductsParams['pageType'];
  /** Selects the popup advert. */
  pageCode: string;
  /**
   * The page listens for this event and nudges its list when it arrives.
   */
  shownAgainEvent: 'memberShopIndexUpdateRender' | 'overseaShopIndexUpdateRender';
}

interface State {
  /**
   * False until the delay has passed; the page's status is `loading` until then.
   */
  showScrollView: boolean;
  productListTitle: string;
  firstScreen?: ShopFirstScreenData;
}

/**
 * The title until the server sends another. `loadPage` also compares against it, so this text
 * never replaces a title the server gave.
 */
const DEFAULT_LIST_TITLE = '酒款推荐';

/** What the stock and cross-border shops share: their own blocks above an endless list of recommended products. */
export abstract class ShopTabPage<Props extends ShopTabProps> extends BasePage<Props, State> {
  override state: State = { showScrollView: false, productListTitle: DEFAULT_LIST_TITLE };
  /**
   * Subclasses use its `navigate` for their blocks, so links from there carry the shop's
   * `pageCodeTag`.
   */
  protected readonly nav;
  private readonly list = createRef<PagedProductListHandle>();
  /**
   * The arrow function reads `shop` and the props only when a page is requested, so it can be
   * created before the constructor has finished.
   */
  private readonly products = new PagedLoader(pageIndex => this.loadPage(pageIndex));

  constructor(
    props: Props,
    private readonly shop: Shop,
  ) {
    super(props);
    this.nav = pageNavigator(props.screenProps.navigation, shop.pageCodeTag, props.params.parentPageCodeTag);
  }

  /**
   * Called on each render, so it must cope with `firstScreen` still being undefined.
   */
  protected abstract renderBlocks(): ReactNode;
  protected abstract loadFirstScreen(): void;
  protected onMicrophoneResult?: (result: MicrophoneResult) => void;

  override render() {
    const { title, productType } = this.shop;
    const customNavigate = this.nav.navigate;
    return (
      <ShopFrame
        head={{
          navLeftText: title,
          productType,
          customNavigate,
          onBack: this.props.screenProps.navigation.goBack,
        }}
        status={this.state.showScrollView ? 'ready' : 'loading'}
        bottomInset={false}
        onMicrophoneResult={this.onMicrophoneResult}
      >
        <PagedProductList
          ref={this.list}
          loader={this.products}
          numColumns={2}
          customNavigate={customNavigate}
          showNoDataTip
          header={
            <>
              {this.renderBlocks()}
              <ListTitle loader={this.products} title={this.state.productListTitle} />
            </>
          }
        />
      </ShopFrame>
    );
  }

  /**
   * The first-screen request doesn't wait for the delay, so its answer may already be there when
   * the content appears. The product list is loaded only afterwards.
   */
  override doSomeThingBeforeDidMount() {
    const { pageCode, shownAgainEvent } = this.shop;
    this.loadFirstScreen();
    this.listen(shownAgainEvent, () => this.list.current?.nudge());
    this.after(CONTENT_DELAY_MS, () => {
      this.setState({ showScrollView: true });
      this.products.reload();
      eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, { pageCode, pageData: null });
    });
  }

  /**
   * The promise settles through the action's callbacks: success resolves with the products,
   * failure rejects, and the loader learns the outcome either way.
   */
  private loadPage(pageIndex: number) {
    return new Promise<PageResult<ProductItemModel>>((resolve, reject) =>
      this.props.requestStart_AIRecommendProductBySkip({
        pageType: this.shop.pageType,
        pageIndex,
        callBackSuccessFn: ({ productListTitle, ProductList }) => {
          // With the default title showing, a first page titled "新品" changes the state. The second
          // page brings "新品" again, which equals the state, so it causes no further update.
          const isNewTitle =
            productListTitle !== DEFAULT_LIST_TITLE && productListTitle !== this.state.productListTitle;
          if (productListTitle && isNewTitle) this.setState({ productListTitle });
          resolve({ items: ProductList });
        },
        callBackFailFn: reject,
      }),
    );
  }
}

/**
 * A component of its own because it needs a hook, which the page class can't call. It follows the
 * loader's state and shows the title only once there are products.
 */
const ListTitle = ({ loader, title }: { loader: ListLoader<ProductItemModel>; title: string }) =>
  useListState(loader).items.length > 0 && (
    <View style={styles.listTitle}>
      <SectionTitle title={title} />
    </View>
  );

const styles = StyleSheet.create({ listTitle: { paddingTop: 5, paddingHorizontal: 6 } });
