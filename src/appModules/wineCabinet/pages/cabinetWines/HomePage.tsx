import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { KeFuFloatWindow } from '@/components/screen/KeFuFloatWindow';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { BAR_BUTTON_WIDTH, BarButton } from '../../components/BarButton';
import { CabinetPage, FullScreenRequestStateView } from '../../components/cabinetComponents';
import { CollectWineItem } from '../../components/wineList/CollectWineItem';
import FilterSider, { type FilterSiderModel } from '../../components/wineList/FilterSiderModel';
import { RequestStateList, RowSeparator } from '../../components/wineList/RequestStateList';
import { RetrievalBar, type ViewType } from '../../components/wineList/RetrievalBar';
import { sortConditions, type WineSort } from '../../components/wineList/sortConditions';
import { Colors } from '../../constants/CabinetColors';
import { RequestState, ResponseCodes, SortModes } from '../../constants/enums';
import type { FilterParams } from '../../store/api/params';
import type { CabinetWineItem } from '../../store/api/records';
import { CollectWineActions } from '../../store/collectWine/actions';
import type { CabinetLayer } from '../../store/collectWine/cabinetLayerConstructUtil';
import { selectCurrentCabinet } from '../../store/selectors';
import { EventNoticeUtil } from '../../utils/EventNoticeUtil';
import { CabinetTab, type CabinetTabProps, TabIndex } from '../tabs/CabinetTab';
import { CabinetLayerItem } from './CabinetLayerItem';

const mapState = (state: RootState) => ({
  wines: state.WineCabinetRootStore.CollectWineStore,
  currentCabinet: selectCurrentCabinet(state),
});

type Props = CabinetTabProps & ReturnType<typeof mapState> & typeof CollectWineActions;

interface State extends WineSort {
  viewType: ViewType;
  filterParams: FilterParams | null;
  isRefreshing: boolean;
}

/** The wines of the current cabinet, layer by layer or as a sorted and filtered list. */
class HomePage extends CabinetTab<Props, State> {
  override state: State = {
    viewType: 'layer',
    conditionIndex: 0,
    sortMode: SortModes.DESC,
    filterParams: null,
    isRefreshing: false,
  };
  private readonly filter = createRef<FilterSiderModel>();
  private readonly layerList = createRef<FlashListRef<CabinetLayer>>();
  private readonly wineList = createRef<FlashListRef<CabinetWineItem>>();

  override render() {
    const { navigation, params, screenProps } = this.props;
    const { viewType, conditionIndex, sortMode, filterParams } = this.state;
    return (
      <CabinetPage
        title={params.title || '我的酒柜'}
        onBack={() => this.onBack()}
        bottomInset={false}
        rightViewWidth={2 * BAR_BUTTON_WIDTH}
        customRightView={() => (
          <>
            <BarButton
              label="喜欢的酒"
              icon="icon-favorite-hollow"
              guard="main"
              onPress={() => navigation.navigate('LikeListPage', { isNewPage: true })}
            />
            <BarButton
              label="搜索"
              icon="icon-search"
              guard="main"
              onPress={() => navigation.navigate('SearchPage')}
            />
          </>
        )}
        overlay={
          <>
            <KeFuFloatWindow
              keFuFloatWindowBottom={15}
              style={styles.chat}
              consultOnpress={() => screenProps.homeNavigation.navigate('ChatCustomer')}
            />
            <FilterSider ref={this.filter} onSearch={this.applyFilter} onFilterRefused={this.dropFilter} />
          </>
        }
      >
        <RetrievalBar
          conditions={sortConditions}
          conditionIndex={conditionIndex}
          sortMode={sortMode}
          viewType={viewType}
          hasCheckedFilters={!!filterParams}
          onConditionChanged={this.sort}
          onViewSwitchClick={this.switchView}
          onShowMoreConditions={() => this.filter.current?.show()}
        />
        {viewType === 'layer' ? this.renderLayers() : this.renderWines()}
      </CabinetPage>
    );
  }

  private renderLayers() {
    const { wineLayerList, getWineLayerListRequestState: state } = this.props.wines;
    if (state !== RequestState.SUCCESS)
      return <FullScreenRequestStateView state={state} onReload={this.loadLayers} />;
    // Even an empty cabinet has layers, so the response was incomplete.
    if (wineLayerList.length === 0)
      return <FullScreenRequestStateView state={RequestState.ERROR} onReload={this.loadLayers} />;
    return (
      <FlashList
        ref={this.layerList}
        data={wineLayerList}
        getItemType={layer => (layer.isFreeStorage ? 'free' : 'positions')}
        renderItem={({ item, index }) => (
          <CabinetLayerItem item={item} layerIndex={index + 1} customNavigation={this.props.navigation} />
        )}
        ItemSeparatorComponent={RowSeparator}
        contentContainerStyle={styles.layers}
        // The loading view takes the list's place as soon as it is pulled.
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={this.loadLayers} tintColor={Colors.whiteD1} />
        }
      />
    );
  }

  private renderWines() {
    const { wines, navigation } = this.props;
    return (
      <RequestStateList
        ref={this.wineList}
        data={wines.wineList}
        state={wines.getWineListRequestState}
        isRefreshing={this.state.isRefreshing}
        emptyTitle="暂无酒款"
        emptyDescription="建议您更换筛选条件"
        renderItem={({ item }) => (
          <CollectWineItem
            item={item}
            customNavigation={navigation}
            onShowChoiceWineModel={this.chooseBottles}
          />
        )}
        onEndReachedThreshold={0.2}
        onRefresh={() => this.setState({ isRefreshing: true }, this.loadWines)}
        onReload={this.loadWines}
        onLoadMore={() => this.requestPage(wines.pageIndex)}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    const { navigation, params } = this.props;
    this.redrawWhenShown(TabIndex.WINES, () => this.layerList.current ?? this.wineList.current);
    // Wines stored by the last run of the app would otherwise pass for a loaded list.
    this.props.clearCabinetWineList();
    this.loadLayers();
    this.listen(DeviceEvents.serverDataDiscarded, () =>
      this.state.viewType === 'layer' ? this.loadLayers() : this.loadWines(),
    );
    if (params.pageName) navigation.open({ routeName: params.pageName, params: params.pageParams });
  }

  override doSomeThingBeforeWillUnmount() {
    this.props.getCabinetWineListRequestCancel();
    this.props.getCabinetWineLayerListRequestCancel();
    this.props.clearCabinetWineList();
  }

  private loadLayers = () => {
    this.props.getCabinetWineLayerListStart({});
    this.filter.current?.load(this.state.filterParams);
  };

  private loadWines = () =>
    this.requestPage(1, () => this.filter.current?.load(this.state.filterParams, this.onLoadError));

  private requestPage(pageIndex: number, onSuccess?: () => void) {
    const { conditionIndex, sortMode, filterParams } = this.state;
    const sort = sortConditions[conditionIndex]!.data;
    this.props.getCabinetWineListStart(
      { ...filterParams, pageIndex, pageSize: this.props.wines.pageSize, sort, direction: sortMode },
      this.whileMounted(() => {
        this.setState({ isRefreshing: false });
        onSuccess?.();
      }),
      this.whileMounted((message, code) => {
        this.setState({ isRefreshing: false });
        if (filterParams === this.state.filterParams) this.onLoadError(message, code);
      }),
    );
  }

  // Without a filter a 501 is an ordinary failure, so the list reloads at most once.
  private onLoadError = (_: string, code: number) => {
    if (code === ResponseCodes.ERROR_501 && this.state.filterParams) this.dropFilter();
  };

  private dropFilter = () => this.setState({ filterParams: null }, this.loadWines);

  private applyFilter = (filterParams: FilterParams | null) =>
    this.setState({ filterParams, viewType: 'wine' }, () => this.requestPage(1));

  private sort = ({ conditionIndex, sortMode }: WineSort) =>
    this.setState({ conditionIndex, sortMode, viewType: 'wine' }, () => this.requestPage(1));

  private switchView = (viewType: ViewType) => {
    const { wineList, wineLayerList } = this.props.wines;
    this.setState({ viewType });
    if (viewType === 'wine' && wineList.length === 0) this.loadWines();
    if (viewType === 'layer' && wineLayerList.length === 0) this.loadLayers();
  };

  private chooseBottles = ({ productId }: CabinetWineItem) =>
    EventNoticeUtil.showChooseWineModal({ productId, currentCabinet: this.props.currentCabinet });
}

// At its usual place on the right, the chat button would cover a row's "选".
const styles = StyleSheet.create({ chat: { left: 10 }, layers: { paddingBottom: 70 } });

export default connect(mapState, CollectWineActions)(HomePage);
