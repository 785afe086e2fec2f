import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { connect } from 'react-redux';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { ProductTypes } from '@/constants/enums';
import type { RootState } from '@/store/selectors';
import { BarButton } from '../../components/BarButton';
import { CabinetPage } from '../../components/cabinetComponents';
import { WineActionRow } from '../../components/wineList/CollectWineItem';
import { renderDarkFooter } from '../../components/wineList/DarkListFooter';
import { RowSeparator } from '../../components/wineList/RequestStateList';
import { EventNames } from '../../constants/events';
import type { FavouriteWineRecord } from '../../store/api/records';
import { LikeActions } from '../../store/like/actions';
import { CabinetTab, type CabinetTabProps, TabIndex } from '../tabs/CabinetTab';
import { LikeFilterPage } from './LikeFilterPage';

const selectFavourites = (state: RootState) => {
  const { ListData, ShowFoot, PageNo } = state.WineCabinetRootStore.LikeStore;
  return { items: ListData, showFoot: ShowFoot, pageNo: PageNo };
};

const mapState = (state: RootState) => ({ listedFlags: state.WineCabinetRootStore.LikeStore.favoFlags });

const SOLD_IN_THE_MALL = 1;

/** The favourite wines of the current cabinet, as a tab or as a page. */
class LikeListPage extends CabinetTab<CabinetTabProps & ReturnType<typeof mapState> & typeof LikeActions> {
  private readonly list = createRef<FlashListRef<FavouriteWineRecord>>();
  private readonly filter = createRef<LikeFilterPage>();
  private favoFlags = '';
  private readonly favourites = new SliceLoader({
    select: selectFavourites,
    reset: this.props.GetListData_Reset,
    request: pageIndex => this.props.GetListData_RequestStart({ pageIndex, favoFlags: this.favoFlags }),
  });

  override render() {
    return (
      <CabinetPage
        title="喜欢"
        bottomInset={!this.isTab}
        customRightView={() => <BarButton label="筛选" onPress={() => this.filter.current?.show()} />}
        overlay={
          <LikeFilterPage
            ref={this.filter}
            requestTags={this.props.GetCollectionFilterItem_RequestStart}
            retrievalHadChanged={this.applyTags}
          />
        }
      >
        <PagedList
          ref={this.list}
          loader={this.favourites}
          renderItem={this.renderWine}
          renderFooter={renderDarkFooter}
          ItemSeparatorComponent={RowSeparator}
        />
      </CabinetPage>
    );
  }

  private renderWine = ({ item }: { item: FavouriteWineRecord }) => (
    <WineActionRow
      item={item}
      customNavigation={this.props.navigation}
      action={item.selectType === SOLD_IN_THE_MALL ? '购' : undefined}
      onAction={() => this.buy(item)}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.redrawWhenShown(TabIndex.FAVOURITES, () => this.list.current);
    // The tab and the page share the stored list, but each has its own tags.
    this.listen(EventNames.WineCabinetTabChangeRender, ({ tabIndex }) => {
      if (tabIndex === TabIndex.FAVOURITES && this.props.listedFlags !== this.favoFlags)
        this.favourites.reload();
    });
    this.favourites.reload();
  }

  private applyTags = (favoFlags: string) => {
    this.favoFlags = favoFlags;
    this.favourites.reload();
  };

  private buy({ productId, priceType, name, nameEn, pictureUrls, DefaultPictureUrl }: FavouriteWineRecord) {
    this.props.screenProps.homeNavigation.navigate('ProductInfo', {
      productId: productId ?? undefined,
      productType: priceType || ProductTypes.CROSS_BORDER,
      isWine: true,
      productName: name ?? undefined,
      productNameEn: nameEn ?? undefined,
      productPictureUrls: pictureUrls ?? (DefaultPictureUrl ? [{ BigPic: DefaultPictureUrl }] : []),
    });
  }
}

export default connect(mapState, LikeActions)(LikeListPage);
