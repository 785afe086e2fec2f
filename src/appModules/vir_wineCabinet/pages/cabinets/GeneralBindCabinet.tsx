import { Image, ScrollView, StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { cabinetGuideVideoId } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { type RootState, selectIsLoggedIn } from '@/store/selectors';
import { Card, LinkRow } from '../../components/formParts';
import {
  CabinetAndroidBackComponent,
  FullScreenRequestStateView,
  VirCabinetPage,
} from '../../components/virCabinetComponents';
import { EventNames } from '../../constants/events';
import { Colors } from '../../constants/VirCabinetColors';
import videoPicture from '../../images/scab-use-video.jpg';
import type { VirCabinetPageProps } from '../../params';
import { CabinetActions } from '../../store/actions';
import type { VirCabinetItem } from '../../store/records';
import { selectCabinetStore, selectUser } from '../../store/selectors';
import { showToast } from '../../utils/notices';
import { CabinetCard } from './CabinetCard';
import { FirstUseGuide } from './FirstUseGuide';

const connector = connect(
  (state: RootState) => ({
    ...selectUser(state),
    isLoggedIn: selectIsLoggedIn(state),
    cabinets: selectCabinetStore(state).generalCabinetList,
  }),
  CabinetActions,
);

type Props = VirCabinetPageProps<'GeneralBindCabinet'> & ConnectedProps<typeof connector>;

/** The cabinets that the user owns or administers. */
class GeneralBindCabinet extends CabinetAndroidBackComponent<Props, typeof initialState> {
  override state = initialState;

  override render() {
    if (this.state.showGuide) return <FirstUseGuide onEnd={() => this.setState({ showGuide: false })} />;
    return (
      <VirCabinetPage title="酒柜助手" onBack={this.goBack}>
        {this.state.isLoading ? <FullScreenRequestStateView /> : this.renderList()}
      </VirCabinetPage>
    );
  }

  private renderList() {
    const { cabinets, navigation } = this.props;
    return (
      <ScrollView
        contentContainerStyle={styles.list}
        refreshControl={
          <RefreshControl
            refreshing={this.state.isRefreshing}
            onRefresh={this.refresh}
            tintColor={Colors.d1d1d1}
          />
        }
      >
        {cabinets.map((cabinetItem, index) => (
          <CabinetCard
            key={cabinetItem.id ?? index}
            cabinet={cabinetItem}
            onOpen={() => this.openCabinet(cabinetItem)}
            onSettings={() => navigation.navigate('CabinetSettings', { cabinetItem })}
          />
        ))}
        <Card>
          <Button guard="main" style={styles.create} onPress={() => navigation.navigate('AddGeneralCabinet')}>
            <Iconfont name="icon-plus-circle" size={30} color={Colors.themeBlue} />
            <Text style={styles.createText}>创建酒柜</Text>
          </Button>
        </Card>
        {cabinets.length ? (
          <Card>
            <LinkRow icon="icon-video" label="酒柜助手使用说明" onPress={this.openVideo} />
          </Card>
        ) : (
          <Button label="酒柜助手使用说明" guard="main" onPress={this.openVideo}>
            <Image source={videoPicture} style={styles.video} />
          </Button>
        )}
      </ScrollView>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.props.isLoggedIn)
      return this.props.screenProps.homeNavigation.replace('OneKeyLogin', {
        pageName: 'VirWineCabinetContain',
        params: { initialRouteName: 'GeneralBindCabinet', initialRouteParams: {} },
      });
    this.load();
    this.listen(EventNames.cabinetChangedListener, this.load);
    this.listen(DeviceEvents.serverDataDiscarded, this.load);
  }

  private load = () => {
    const { userName, userId } = this.props;
    const ended = { isLoading: false, isRefreshing: false };
    this.props.getCabinetListStart(
      { userName, userId },
      this.whileMounted(list => this.setState({ ...ended, showGuide: list.length === 0 })),
      this.whileMounted(message => {
        this.setState(ended);
        showToast(message);
      }),
    );
  };

  private refresh = () => {
    this.setState({ isRefreshing: true });
    this.load();
  };

  private openCabinet({ id }: VirCabinetItem) {
    this.props.saveCurrentGeneralCabinet({ id, userName: this.props.userName });
    this.props.navigation.navigate('HomePage');
  }

  private openVideo = () =>
    this.props.screenProps.homeNavigation.navigate('ShortVideoDetailPage', {
      videoId: cabinetGuideVideoId,
      transitionSpec: { duration: 0 },
    });
}

const initialState = { isLoading: true, isRefreshing: false, showGuide: false };

export default connector(GeneralBindCabinet);

const styles = StyleSheet.create({
  list: { gap: 12, padding: 12 },
  create: { height: 100, alignItems: 'center', justifyContent: 'center', gap: 6 },
  createText: { fontSize: 15, color: Colors.d1d1d1 },
  video: { width: '100%', height: undefined, aspectRatio: 1.1948, borderRadius: 10 },
});
