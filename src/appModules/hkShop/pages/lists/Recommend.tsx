/*
 * Lists recommended wines in a single column, one wide row per product with picture, names, reason
 * and price. The page class owns a SliceLoader over the store's recommendation slice and starts it
 * on mount. Rows subscribes to that loader and draws either a state view or the paged list, and a
 * pressed row opens ProductInfo with the whole product object as its parameter.
 */
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { PagedList, useListState } from '@/components/screen/PagedList';
import type { ListLoader } from '@/components/screen/PagedLoader';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { RootState } from '@/store/selectors';
import {
  ActivityBadge,
  AndroidBackComponent,
  ColorInfo,
  HKPage,
  ListPriceLine,
  PushType,
  PushTypeName,
  renderFooterRow,
  renderListState,
  WinePicture,
} from '../../hkKitBarrel';
import type { HKNavigation, HKPageProps } from '../../hkParams';
import {
  homeRecommendProductsDataActionResetCreate,
  homeRecommendProductsDataActionStartCreate,
} from '../../store/home/actions';
import { listOf } from '../../store/kit/listOf';
import type { HKSaleProduct } from '../../store/product/types';
import { PAGE_SIZE } from './productLoaders';

const actions = { homeRecommendProductsDataActionResetCreate, homeRecommendProductsDataActionStartCreate };

const selectProducts = (state: RootState) => listOf(state.hkRootStore.homeRecommendProductsDataStore);

/** The recommended wines, each with its reason. */
class Recommend extends AndroidBackComponent<HKPageProps<'Recommend'> & typeof actions> {
  /**
   * The loader keeps no reference to the action creators themselves. Both arrows go through
   * this.props at call time, which is why they can be written here before anything has been
   * rendered.
   */
  private readonly products = new SliceLoader({
    select: selectProducts,
    reset: () => this.props.homeRecommendProductsDataActionResetCreate(),
    // The push type is a constant here, so unlike a page that takes it from its params this
    // request has no missing-type case to handle.
    request: page =>
      this.props.homeRecommendProductsDataActionStartCreate({
        pushType: PushType.recommend,
        page,
        size: PAGE_SIZE,
      }),
  });

  /**
   * The fallback name is chosen before decoding, so a missing or empty headerTitle also passes
   * through decodedTitle. The helper is declared below the class, which works because render runs
   * only after the module has been evaluated.
   */
  override render() {
    return (
      <HKPage title={decodedTitle(String(this.props.params.headerTitle || PushTypeName.recommend))}>
        <Rows loader={this.products} navigation={this.props.navigation} />
      </HKPage>
    );
  }

  /**
   * Nothing in the params affects the request, so the first load needs no condition.
   */
  override doSomeThingBeforeDidMount() {
    this.products.reload();
  }
}

/** A title from a link is percent-encoded; a malformed one shows as it came. */
const decodedTitle = (title: string) => {
  // decodeURI turns "%E7%BA%A2" into "红", but throws a URIError on text such as "50%", where no
  // two hex digits follow the sign. Without the catch a title like that would break the render.
  // Escapes of reserved characters, such as "%2F", stay encoded.
  try {
    return decodeURI(title);
  } catch {
    return title;
  }
};

const Rows = ({ loader, navigation }: { loader: ListLoader<HKSaleProduct>; navigation: HKNavigation }) => {
  // The hook has to run before the early return below, because React needs the same hooks in the
  // same order on each render.
  const state = useListState(loader);
  // While there are no items, renderListState draws the whole area and gets loadMore to work with.
  // Once one item exists this branch is skipped, so the rows stay on screen during later page
  // loads.
  if (!state.items.length) return renderListState(state, loader.loadMore);
  return (
    <PagedList
      loader={loader}
      pullToRefresh={false}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={2}
      renderItem={({ item: data }) => (
        <Row data={data} onPress={() => navigation.navigate('ProductInfo', { data })} />
      )}
      renderFooter={renderFooterRow}
    />
  );
};

/**
 * The picture list may be absent, hence the optional access to its first entry. The reason is
 * tested with "!!" because an empty string would otherwise become a direct child of the View, and
 * React Native accepts text only inside Text; false is simply skipped.
 */
const Row = ({ data, onPress }: { data: HKSaleProduct; onPress: () => void }) => (
  <Button style={styles.row} activeOpacity={1} guard="hk" onPress={onPress}>
    <View>
      <WinePicture uri={data.picUrl?.[0]} size={140} />
      <ActivityBadge data={data} style={styles.badge} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {data.productName}
      </Text>
      <Text style={styles.nameEn} numberOfLines={2}>
        {data.productNameEn}
      </Text>
      {!!data.recommended && (
        <Text style={styles.reason} numberOfLines={2}>
          <Text style={styles.reasonLabel}>推荐理由：</Text>
          {data.recommended}
        </Text>
      )}
      <ListPriceLine data={data} style={styles.price} />
    </View>
  </Button>
);

/**
 * The badge is positioned absolutely against the View that wraps the picture, so it lies over the
 * picture's top right corner. The flex of 1 on texts gives the text column the width left beside
 * the picture.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 1,
    padding: 10,
    backgroundColor: ColorInfo.white,
  },
  badge: { position: 'absolute', top: 5, right: 5, width: 35, height: 35 },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ColorInfo.black3 },
  nameEn: { marginTop: 3, fontSize: 14, lineHeight: 18, color: ColorInfo.black3 },
  reason: { marginTop: 10, fontSize: 12, lineHeight: 18, color: ColorInfo.gray9 },
  reasonLabel: { color: ColorInfo.bgred },
  price: { marginTop: 10 },
});

export default connect(null, actions)(Recommend);
