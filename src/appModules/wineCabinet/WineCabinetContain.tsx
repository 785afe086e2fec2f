import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { bindActionCreators, type Dispatch } from 'redux';
import { closeAfterOther } from '@/appModules/cabinetShared/utils/closeAfterOther';
import { createSubAppStack } from '@/components/screen/createSubAppStack';
import type { RootPageProps } from '@/navigation/rootParams';
import { type RootState, selectUserName } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { ChooseWineModal } from './components/ChooseWineModal';
import { EventNames } from './constants/events';
import type { CabinetParams } from './params';
import { cabinetRoutes } from './routes';
import { BindCabinetActions } from './store/bindCabinet/actions';
import { selectCurrentCabinet } from './store/selectors';
import { WineListActions } from './store/wineList/actions';

const { Stack, preload } = createSubAppStack<CabinetParams>(cabinetRoutes, 'BindCabinet', {
  gestureOff: ['WineDiscernIndex'],
  still: ['CabinetCodeScanPage'],
});

const connector = connect(
  (state: RootState) => ({ userName: selectUserName(state) ?? '' }),
  (dispatch: Dispatch) => ({
    saveCurrentUserName: (userName: string) => dispatch(BindCabinetActions.saveCurrentUserName(userName)),
    wineListActions: bindActionCreators(WineListActions, dispatch),
  }),
);

type Props = RootPageProps<'WineCabinetContain'> & ConnectedProps<typeof connector>;

/** The smart cabinet's own stack, with the choose-wine sheet above all its pages. */
class WineCabinetContain extends Component<Props, { hasSavedUser: boolean }> {
  override state = { hasSavedUser: false };
  private readonly chooseWineModal = createRef<ChooseWineModal>();
  private subscription?: { remove(): void };
  private readonly stopWatching = closeAfterOther(
    this.props.navigation,
    state => selectCurrentCabinet(state)?.id,
  );

  override render() {
    const { navigation, params, wineListActions } = this.props;
    const { initialRouteName, initialRouteParams, parentPageCodeTag } = params;
    const firstParams = {
      ...initialRouteParams,
      ...(parentPageCodeTag && { parentPageCodeTag }),
      ...(initialRouteName && { isPageFocus: initialRouteName === 'BindCabinet' }),
    };
    return (
      <View style={styles.fill}>
        {this.state.hasSavedUser && (
          <Stack
            params={{ initialRouteName, initialRouteParams: firstParams }}
            screenProps={{ homeNavigation: navigation }}
          />
        )}
        <ChooseWineModal ref={this.chooseWineModal} wineListActions={wineListActions} />
      </View>
    );
  }

  // Children mount before their parent, so the pages wait one render: their first request needs the user's name.
  override componentDidMount() {
    this.subscription = eventBus.on(EventNames.Cabinet_NOTICE_OPERATIONS, ({ component, params }) => {
      if (component === 'chooseWineModal' && this.props.navigation.isFocused())
        this.chooseWineModal.current?.open(params);
    });
    this.props.saveCurrentUserName(this.props.userName);
    this.setState({ hasSavedUser: true });
  }

  override componentDidUpdate(previous: Props) {
    if (this.props.userName !== previous.userName) this.props.saveCurrentUserName(this.props.userName);
  }

  override componentWillUnmount() {
    this.subscription?.remove();
    this.stopWatching();
  }
}

export default Object.assign(connector(WineCabinetContain), { preload });

const styles = StyleSheet.create({ fill: { flex: 1 } });
