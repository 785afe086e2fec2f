import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect, useStore } from 'react-redux';
import { RequestState, ResponseCodes } from '@/appModules/cabinetShared/enums';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { TickMark } from '../../components/formParts';
import { LayerList } from '../../components/layers/LayerList';
import {
  CabinetAndroidBackComponent,
  FullScreenRequestStateView,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import { EventNames } from '../../constants/events';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { CabinetActions, VirWineDiscernActions } from '../../store/actions';
import type { VirCabinetWineItem } from '../../store/records';
import { selectCabinetStore } from '../../store/selectors';
import { deletionNotices, showDialog } from '../../utils/notices';
import { RecognitionQueue } from './RecognitionQueue';
import type { QueueStore } from './recogniseEntry';

const FIRST_LOAD_DELAY_MS = 100;

const connector = connect(
  (state: RootState) => {
    const { cabinetData, currentCabinet, generalCabinetList } = selectCabinetStore(state);
    return { cabinetData, listedName: generalCabinetList.find(({ id }) => id === currentCabinet.id)?.name };
  },
  { ...CabinetActions, ...VirWineDiscernActions },
);

type Props = VirCabinetPageProps<'HomePage'> & ConnectedProps<typeof connector> & { queueStore: QueueStore };

interface State {
  /** For this visit: until its load has succeeded, the store may hold another cabinet's layers. */
  loadState: RequestState;
  showAllSelectedWine: boolean;
}

/** The layers of the current cabinet. While it is open, also below other pages, queued photos are recognised. */
class HomePage extends CabinetAndroidBackComponent<Props, State> {
  override state: State = { loadState: RequestState.INITIAL, showAllSelectedWine: false };
  private readonly queue = new RecognitionQueue(this.props.queueStore);

  override render() {
    const { cabinetData, listedName, navigation } = this.props;
    const { loadState, showAllSelectedWine } = this.state;
    const { cabinetName, wineTotalCount } = cabinetData;
    const isLoaded = loadState === RequestState.SUCCESS;
    const title = isLoaded
      ? `${cabinetName ?? ''}${wineTotalCount ? ` (${wineTotalCount}瓶)` : ''}`
      : listedName;
    return (
      <VirCabinetPage title={title ?? ''} onBack={this.goBack}>
        <View style={styles.header}>
          <Button
            role="checkbox"
            aria-checked={showAllSelectedWine}
            guard="main"
            style={styles.tool}
            onPress={() => this.setState({ showAllSelectedWine: !showAllSelectedWine })}
          >
            <TickMark isTicked={showAllSelectedWine} />
            <Text style={styles.toolText}>仅显示已选酒款</Text>
          </Button>
          <Button
            label="搜索"
            guard="main"
            disabled={!isLoaded}
            style={styles.tool}
            onPress={() => navigation.navigate('SearchPage', { showKeyboard: true })}
          >
            <Iconfont name="icon-search" size={20} color={isLoaded ? Colors.d1d1d1 : Colors.gray555} />
          </Button>
        </View>
        {isLoaded ? (
          <LayerList
            layers={this.shownLayers()}
            isHideAddWine={showAllSelectedWine}
            customNavigation={navigation}
            deleteWineCallBackFn={this.deleteWine}
            checkedChangedCallBackFn={this.checkedChanged}
            onRefresh={() => this.queue.isBusy || this.reload()}
          />
        ) : (
          <FullScreenRequestStateView state={loadState} onReload={this.reload} />
        )}
      </VirCabinetPage>
    );
  }

  private shownLayers() {
    const layers = this.props.cabinetData.layerDetail ?? [];
    if (!this.state.showAllSelectedWine) return layers;
    return layers.map(layer => ({ ...layer, wines: layer.wines?.filter(({ selected }) => selected) }));
  }

  override doSomeThingBeforeDidMount() {
    this.after(FIRST_LOAD_DELAY_MS, () => this.load());
    this.listen(EventNames.startWineLablePollingTask, this.queue.start);
    this.listen(DeviceEvents.serverDataDiscarded, this.reload);
    this.keep(this.queue);
    this.queue.open();
  }

  private reload = () => {
    this.load();
    this.queue.start();
  };

  private load(isRetry = false) {
    this.setState({ loadState: RequestState.REQUESTING });
    this.props.getCabinetAllLayerListStart(
      {},
      this.whileMounted(() => this.setState({ loadState: RequestState.SUCCESS })),
      this.whileMounted((message, code) => {
        NoticeUtil.showToast({ text: message, position: 'bottom' });
        if (code === ResponseCodes.ERROR_501 && !isRetry) this.load(true);
        else this.setState({ loadState: RequestState.ERROR });
      }),
    );
  }

  private deleteWine = ({ id, layer }: VirCabinetWineItem) => {
    if (!id) return;
    showDialog({
      tipTitle: '确认删除这款酒？',
      title: '确定后，将从酒柜中删除这瓶酒。',
      callbackConfirm: () => this.props.DelLayerWineInfoStart({ virWineId: id, layer }, ...deletionNotices()),
    });
  };

  private checkedChanged = ({ id, layer, selected }: VirCabinetWineItem) => {
    if (id) this.props.updateWineSelectChanged(layer, id, !selected);
  };
}

const ConnectedHomePage = connector(HomePage);

// An upload may end after the page has gone, so the queue reads the store itself rather than the page's props.
export default function HomePageWithStore(props: VirCabinetPageProps<'HomePage'>) {
  return <ConnectedHomePage {...props} queueStore={useStore<RootState>()} />;
}

const styles = StyleSheet.create({
  header: { height: 40, flexDirection: 'row', justifyContent: 'space-between' },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  toolText: { fontSize: 14, color: Colors.d1d1d1 },
});
