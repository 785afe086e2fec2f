import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { keyboard } from '@/platform/keyboard';
import { type RootState, selectUserName } from '@/store/selectors';
import { BottleCountRow } from '../../components/wineList/BottleCountRow';
import { SearchResultList } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetPageProps } from '../../params';
import type { SearchedWine } from '../../store/api/records';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { CollectWineActions } from '../../store/collectWine/actions';
import { requestCountedPage } from '../../utils/requestCountedPage';
import { PAGE_SIZE, WineSearch } from './WineSearch';

const mapState = (state: RootState) => ({ userName: selectUserName(state) ?? '' });
const actions = {
  search: CollectWineActions.getCabinetWinesByKeywordStart,
  saveCurrentCabinet: BindCabinetActions.saveCurrentCabinet,
};

type Props = CabinetPageProps<'SearchWinePage'> & ReturnType<typeof mapState> & typeof actions;
type Wine = SearchedWine & { isOpen?: boolean };
type Stock = NonNullable<SearchedWine['wineCabinetAndCount']>[number];

/** Searches the wines of all cabinets of the user. */
class SearchWinePage extends AndroidBackComponent<Props> {
  private keyWord = '';
  private readonly wines = new PagedLoader<Wine>(pageIndex => {
    const params = {
      isSearchAll: true,
      userName: this.props.userName,
      pageIndex,
      pageSize: PAGE_SIZE,
      keyWord: this.keyWord,
    };
    return requestCountedPage((onSuccess, onError) => this.props.search(params, onSuccess, onError));
  });

  override render() {
    return (
      <WineSearch
        deviceModel={this.props.params.cabinetType}
        onSearch={this.search}
        onCancel={() => this.onBack()}
      >
        <SearchResultList loader={this.wines} renderItem={this.renderWine} />
      </WineSearch>
    );
  }

  private renderWine = ({ item }: { item: Wine }) => (
    <>
      <BottleCountRow
        name={item.name}
        count={item.count}
        isOpen={!!item.isOpen}
        color={Colors.whiteD1}
        onPress={() => this.toggle(item)}
      />
      {item.isOpen &&
        item.wineCabinetAndCount?.map((stock, index) => (
          <BottleCountRow
            key={index}
            name={stock.cabinetName}
            count={stock.wineCount}
            color={Colors.gold}
            style={styles.cabinet}
            onPress={() => this.itemJump(item, stock)}
          />
        ))}
    </>
  );

  override onBack() {
    keyboard.dismiss();
    super.onBack();
  }

  private search = (keyword: string) => {
    this.keyWord = keyword;
    this.wines.reload();
  };

  private toggle(pressed: Wine) {
    this.wines.update(wines =>
      wines.map(wine => (wine === pressed ? { ...wine, isOpen: !wine.isOpen } : wine)),
    );
  }

  private itemJump(
    { productId, type, name, nameEn, picUrl }: Wine,
    { cabinetId, code, cabinetType, cabinetName, wineCount }: Stock,
  ) {
    if (!productId) return;
    this.props.saveCurrentCabinet({ id: cabinetId, code, cabinetType, name: cabinetName, wineCount });
    this.props.navigation.navigate('CabinetProductInfo', {
      deviceModel: cabinetType,
      productId,
      type,
      name,
      nameEn,
      wineLogo: picUrl,
    });
  }
}

export default connect(mapState, actions)(SearchWinePage);

const styles = StyleSheet.create({
  cabinet: { height: 44, paddingLeft: 30, backgroundColor: Colors.balck15 },
});
