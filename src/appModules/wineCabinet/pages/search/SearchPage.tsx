import { createRef } from 'react';
import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { keyboard } from '@/platform/keyboard';
import type { RootState } from '@/store/selectors';
import { NoScreenWineEditor } from '../../components/wineInput/NoScreenWineEditor';
import { CollectWineItem } from '../../components/wineList/CollectWineItem';
import { NoScreenWineItem } from '../../components/wineList/NoScreenWineItem';
import { SearchResultList } from '../../components/wineList/RequestStateList';
import { DeviceModel } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import type { NoScreenWineChange } from '../../store/api/params';
import type { CabinetWineItem, NoScreenCabinetWine } from '../../store/api/records';
import { cabinet512Actions } from '../../store/cabinet512/actions';
import { editedWine } from '../../store/cabinet512/reducer';
import { CollectWineActions } from '../../store/collectWine/actions';
import { selectCurrentCabinet } from '../../store/selectors';
import { EventNoticeUtil } from '../../utils/EventNoticeUtil';
import { requestCountedPage } from '../../utils/requestCountedPage';
import { PAGE_SIZE as pageSize, WineSearch } from './WineSearch';

const mapState = (state: RootState) => ({ currentCabinet: selectCurrentCabinet(state) });

const actions = {
  searchWines: CollectWineActions.getCabinetWinesByKeywordStart,
  searchNoScreenWines: cabinet512Actions.getCabinetWineListStart,
  changeWine: cabinet512Actions.updateOrDeleteWineInNoScreenCabinet,
};

type Props = CabinetPageProps<'SearchPage'> & ReturnType<typeof mapState> & typeof actions;

/** Searches the wines of the current cabinet. */
class SearchPage extends AndroidBackComponent<Props> {
  private readonly hasScreen = this.props.params.deviceModel !== DeviceModel.LB360;
  private readonly cabinetCode = this.props.currentCabinet?.code ?? '';
  private readonly editor = createRef<NoScreenWineEditor>();
  private keyWord = '';

  private readonly wines = new PagedLoader<CabinetWineItem>(pageIndex =>
    requestCountedPage((...callbacks) =>
      this.props.searchWines({ pageIndex, pageSize, keyWord: this.keyWord }, ...callbacks),
    ),
  );

  private readonly noScreenWines: PagedLoader<NoScreenCabinetWine> = new PagedLoader(page => {
    // This list is paged by the position of the first wine wanted.
    const pageIndex = page === 1 ? 1 : this.noScreenWines.getState().items.length + 1;
    return requestCountedPage((...callbacks) =>
      this.props.searchNoScreenWines(
        { isSearch: true, pageIndex, pageSize, keyWord: this.keyWord },
        ...callbacks,
      ),
    );
  });

  override render() {
    return (
      <WineSearch
        deviceModel={this.props.params.deviceModel}
        onSearch={this.search}
        onCancel={() => this.onBack()}
        overlay={
          <NoScreenWineEditor
            ref={this.editor}
            cabinetCode={this.cabinetCode}
            updateOrDeleteWineInNoScreenCabinet={this.props.changeWine}
            onEdited={this.onEdited}
          />
        }
      >
        {this.hasScreen ? (
          <SearchResultList loader={this.wines} renderItem={this.renderWine} />
        ) : (
          <SearchResultList loader={this.noScreenWines} renderItem={this.renderNoScreenWine} />
        )}
      </WineSearch>
    );
  }

  private renderWine = ({ item }: { item: CabinetWineItem }) => (
    <CollectWineItem
      item={item}
      customNavigation={this.props.navigation}
      onShowChoiceWineModel={({ productId }) =>
        EventNoticeUtil.showChooseWineModal({ productId, currentCabinet: this.props.currentCabinet })
      }
    />
  );

  private renderNoScreenWine = ({ item, index }: { item: NoScreenCabinetWine; index: number }) => (
    <NoScreenWineItem
      item={item}
      index={index}
      cabinetCode={this.cabinetCode}
      updateOrDeleteWineInNoScreenCabinet={this.props.changeWine}
      homeNavigation={this.props.screenProps.homeNavigation}
      customNavigation={this.props.navigation}
      openEditWineModal={wine => this.editor.current?.open(wine)}
      itemUpdateCallBackFn={({ params }) => this.onEdited(params)}
      itemDeleteCallBackFn={({ params }) =>
        this.noScreenWines.update(wines => wines.filter(({ id }) => id !== params.id))
      }
    />
  );

  override onBack() {
    keyboard.dismiss();
    super.onBack();
  }

  private search = (keyword: string) => {
    this.keyWord = keyword;
    (this.hasScreen ? this.wines : this.noScreenWines).reload();
  };

  private onEdited = (change: NoScreenWineChange) =>
    this.noScreenWines.update(wines =>
      wines.map(wine => (wine.id === change.id ? editedWine(wine, change) : wine)),
    );
}

export default connect(mapState, actions)(SearchPage);
