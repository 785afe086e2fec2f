import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { CabinetPage } from '../../components/CabinetPage';
import { CameraButton } from '../../components/CameraButton';
import { NoScreenWineEditor } from '../../components/wineInput/NoScreenWineEditor';
import WineFilter, { type FilterSiderModel } from '../../components/wineList/FilterSiderModel';
import { type ListedWine, NoScreenWineItem } from '../../components/wineList/NoScreenWineItem';
import { RequestStateList } from '../../components/wineList/RequestStateList';
import { RetrievalBar } from '../../components/wineList/RetrievalBar';
import { sortConditions, type WineSort } from '../../components/wineList/sortConditions';
import { BindType, DeviceModel, RequestState, ResponseCodes, SortModes } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import type { CabinetPageProps } from '../../params';
import type { FilterParams } from '../../store/api/params';
import type { NoScreenCabinetWine } from '../../store/api/records';
import { cabinet512Actions } from '../../store/cabinet512/actions';
import { selectCurrentCabinet } from '../../store/selectors';
import { photoHint } from './photoHint';

const connector = connect(
  (state: RootState) => ({
    list: state.WineCabinetRootStore.Cabinet512Store,
    cabinetCode: selectCurrentCabinet(state)?.code ?? '',
  }),
  {
    getWines: cabinet512Actions.getCabinetWineListStart,
    changeWine: cabinet512Actions.updateOrDeleteWineInNoScreenCabinet,
  },
);

type Props = CabinetPageProps<'StoreWineIndexPage'> & ConnectedProps<typeof connector>;

interface State {
  sort: WineSort;
  filterParams: FilterParams | null;
  isRefreshing: boolean;
}

const transitionSpec = { duration: 0 };

/** The wines that the user has entered for the current cabinet without a screen. */
class StoreWineIndexPage extends AndroidBackComponent<Props, State> {
  override state: State = {
    sort: { conditionIndex: 0, sortMode: SortModes.DESC },
    filterParams: null,
    isRefreshing: false,
  };
  private readonly filter = createRef<FilterSiderModel>();
  private readonly editor = createRef<NoScreenWineEditor>();
  private loadId = 0;

  override render() {
    const { list, params, navigation } = this.props;
    const { sort, filterParams, isRefreshing } = this.state;
    return (
      <CabinetPage
        title={String(params.title || '我的存酒')}
        rightIcon="icon-search"
        rightLabel="搜索"
        rightViewWidth={47}
        rightPress={() => navigation.navigate('SearchPage', { deviceModel: DeviceModel.LB360 })}
        footer={<CameraButton text="拍照存酒" style={styles.camera} onPress={this.gotoWineDiscern} />}
        overlay={this.renderModals()}
        avoidKeyboard
      >
        <RetrievalBar
          {...sort}
          conditions={sortConditions}
          viewType="wine"
          hideSwitchButton
          hasCheckedFilters={!!filterParams}
          onConditionChanged={changed => this.setState({ sort: changed }, () => this.load(1))}
          onShowMoreConditions={() => this.filter.current?.show()}
        />
        <RequestStateList
          data={list.wineList}
          state={list.getWineListRequestState}
          renderItem={this.renderWine}
          emptyTitle="暂无酒款"
          emptyDescription="建议您更换筛选条件"
          retriesInFooter
          onEndReachedThreshold={0.2}
          isRefreshing={isRefreshing}
          onRefresh={() => this.setState({ isRefreshing: true }, this.reload)}
          onReload={this.reload}
          onLoadMore={this.loadMore}
        />
      </CabinetPage>
    );
  }

  private renderWine = ({ item, index }: { item: NoScreenCabinetWine; index: number }) => (
    <NoScreenWineItem
      item={item}
      index={index}
      cabinetCode={this.props.cabinetCode}
      updateOrDeleteWineInNoScreenCabinet={this.props.changeWine}
      homeNavigation={this.props.screenProps.homeNavigation}
      customNavigation={this.props.navigation}
      openEditWineModal={this.openEditWineModal}
    />
  );

  private renderModals() {
    return (
      <>
        <WineFilter
          ref={this.filter}
          onSearch={filterParams => this.setState({ filterParams }, () => this.load(1))}
          onFilterRefused={this.dropFilter}
        />
        <NoScreenWineEditor
          ref={this.editor}
          cabinetCode={this.props.cabinetCode}
          updateOrDeleteWineInNoScreenCabinet={this.props.changeWine}
        />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.listen(
      EventNames.wc_NoScreenCabient_WineStoreSuccess,
      change => change?.isRefreshing && this.reload(),
    );
    this.reload();
    this.listen(DeviceEvents.serverDataDiscarded, this.reload);
  }

  // Deleting the last loaded wine leaves nothing to scroll or pull.
  override componentDidUpdate({ list: before }: Props) {
    const { wineList, getWineListRequestState: state } = this.props.list;
    const isSettled = state === before.getWineListRequestState && state !== RequestState.REQUESTING;
    if (isSettled && wineList.length === 0 && before.wineList.length === 1) this.reload();
  }

  private reload = () =>
    this.load(1, () => this.filter.current?.load(this.state.filterParams, this.onLoadFailed));

  private loadMore = () => this.load(this.props.list.pageIndex);

  private load(pageIndex: number, onLoaded?: () => void) {
    const { sort, filterParams } = this.state;
    const id = ++this.loadId;
    const finish = () => {
      const isNewest = this.mounted && id === this.loadId;
      if (isNewest) this.setState({ isRefreshing: false });
      return isNewest;
    };
    this.props.getWines(
      {
        pageIndex,
        pageSize: this.props.list.pageSize,
        direction: sort.sortMode,
        sort: sortConditions[sort.conditionIndex]!.data,
        ...filterParams,
      },
      () => {
        finish();
        // Also after a newer load: a sort change doesn't load the filter's items itself.
        if (filterParams === this.state.filterParams) onLoaded?.();
      },
      (message, code) => finish() && this.onLoadFailed(message, code),
    );
  }

  /** Without a filter there is nothing to drop, and reloading would never end. */
  private onLoadFailed = (_: string, code: number) => {
    if (code === ResponseCodes.ERROR_501 && this.state.filterParams) this.dropFilter();
  };

  private dropFilter = () => this.setState({ filterParams: null }, this.reload);

  private openEditWineModal = (wine: ListedWine) => this.editor.current?.open(wine);

  private gotoWineDiscern = async () => {
    const { navigation } = this.props;
    if (await photoHint.isWanted()) navigation.navigate('TakingPhotoForDiscernTipPage', { transitionSpec });
    else navigation.navigate('TakingPhotoForDiscern', { bindType: BindType.TAKEPHOTO, transitionSpec });
  };
}

export default connector(StoreWineIndexPage);

const styles = StyleSheet.create({ camera: { marginHorizontal: 20, marginVertical: 10 } });
