import { createRef } from 'react';
import { ScrollView, StyleSheet, Switch, View } from 'react-native';
import { connect } from 'react-redux';
import { Poll } from '@/appModules/cabinetShared/utils/Poll';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CabinetPage, GoldButton } from '../../components/cabinetComponents';
import { TemperatureWheel, type TemperatureWheelHandle } from '../../components/TemperatureWheel';
import { Colors } from '../../constants/CabinetColors';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { selectCurrentCabinet } from '../../store/selectors';
import { type SettingOrder, SettingsActions } from '../../store/settings/actions';
import { CabinetTab, type CabinetTabProps } from '../tabs/CabinetTab';

const mapState = (state: RootState) => ({ currentCabinet: selectCurrentCabinet(state) });
const actions = { ...SettingsActions, saveCurrentCabinet: BindCabinetActions.saveCurrentCabinet };

type Props = CabinetTabProps & ReturnType<typeof mapState> & typeof actions;

interface State {
  temperature?: number | null;
  IsEnableDoorCloseAlarm: boolean;
  isRefreshing: boolean;
}

interface Command {
  order: SettingOrder;
  texts: { success: string; failure: string; timeout: string };
  onEnd: (hasSucceeded: boolean) => void;
}

const COMMAND_TIMEOUT_MS = 10_000;

/** The temperature and the door alarm of the model LB-2400. */
class SettingIndexPage extends CabinetTab<Props, State> {
  override state: State = { IsEnableDoorCloseAlarm: true, isRefreshing: false };
  private readonly picker = createRef<TemperatureWheelHandle>();
  private readonly poll = new Poll({
    intervalMs: 5000,
    navigation: this.props.navigation,
    run: async () => this.runningReads === 0 && this.readSettings(),
  });
  private runningReads = 0;
  private runningCommand?: Command;

  override render() {
    const { currentCabinet } = this.props;
    const { IsEnableDoorCloseAlarm, isRefreshing } = this.state;
    const temperature = this.state.temperature ?? currentCabinet?.temperature;
    return (
      <CabinetPage
        title="设置"
        bottomInset={false}
        overlay={<TemperatureWheel ref={this.picker} onConfirm={this.setTemperature} />}
      >
        <ScrollView
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} tintColor={Colors.whiteD1} />
          }
        >
          <View style={styles.block}>
            <Text style={styles.label}>
              酒柜温度{!!currentCabinet?.name && `（ ${currentCabinet.name} ）`}
            </Text>
            <Text style={styles.temperature} testID="temperature">
              {temperature ?? '未知'}
              <Text style={styles.unit}>℃</Text>
            </Text>
            <GoldButton
              text="设置温度"
              style={styles.button}
              onPress={() => this.picker.current?.open(currentCabinet?.temperature ?? 12)}
            />
          </View>
          <View style={styles.row}>
            <Text style={styles.label}>忘关门报警</Text>
            <Switch
              aria-label="忘关门报警"
              value={IsEnableDoorCloseAlarm}
              trackColor={{ true: Colors.switch_open_gold, false: Colors.gray50 }}
              thumbColor={Colors.white}
              {...browserThumb}
              onValueChange={this.switchAlarm}
            />
          </View>
        </ScrollView>
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.keep(this.poll);
    this.keep(() => this.runningCommand && NoticeUtil.hideLoading());
    this.readSettings();
    this.poll.start();
  }

  private readSettings() {
    const finish = () => {
      this.runningReads--;
      if (this.mounted) this.setState({ isRefreshing: false });
    };
    this.runningReads++;
    this.props.GetCabinetSettingInfo_RequestStart({
      callBackSuccessFn: settings => {
        if (this.mounted)
          this.setState({
            temperature: settings?.temperature,
            IsEnableDoorCloseAlarm: settings?.isDoorCloseAlarm !== false,
          });
        finish();
      },
      callBackFailFn: finish,
    });
  }

  private refresh = () => {
    this.setState({ isRefreshing: true });
    this.readSettings();
  };

  private setTemperature = (temperature: number) => {
    const commandedId = this.props.currentCabinet?.id;
    this.send({
      order: { dataType: 'UpdateTemperature', value: temperature },
      texts: { success: '温度设置成功', failure: '温度设置失败！', timeout: '设置温度指令发送超时！' },
      onEnd: hasSucceeded => {
        // A late response may find this page gone and another cabinet open.
        const current = selectCurrentCabinet(currentStore().getState());
        if (hasSucceeded && current && current.id === commandedId)
          this.props.saveCurrentCabinet({ ...current, temperature });
      },
    });
  };

  private switchAlarm = (isOn: boolean) => {
    this.setState({ IsEnableDoorCloseAlarm: isOn });
    this.send({
      order: { dataType: 'DoorAlarmSwitch', value: isOn ? '1' : '0' },
      texts: {
        success: isOn ? '忘关门报警已启用' : '忘关门报警已关闭',
        failure: '忘关门报警指令发送失败！',
        timeout: '忘关门报警指令发送超时！',
      },
      onEnd: this.whileMounted(hasSucceeded =>
        this.setState({ IsEnableDoorCloseAlarm: hasSucceeded ? isOn : !isOn }),
      ),
    });
  };

  /** One command at a time. The timeout only ends the waiting: a later response still takes effect. */
  private send(command: Command) {
    if (this.runningCommand) return;
    const { order, texts, onEnd } = command;
    const stopWaiting = () => {
      cancelTimeout();
      if (this.runningCommand !== command) return;
      this.runningCommand = undefined;
      if (this.mounted) NoticeUtil.hideLoading();
    };
    const cancelTimeout = this.after(COMMAND_TIMEOUT_MS, () => {
      this.props.GetCabinetSettingInfo_RequestCancel();
      // Cancelled reads never call back.
      this.runningReads = 0;
      this.readSettings();
      stopWaiting();
      NoticeUtil.showNoticeToast({ type: 'warn', text: texts.timeout });
    });
    const finish = (hasSucceeded: boolean, text: string) => {
      stopWaiting();
      onEnd(hasSucceeded);
      NoticeUtil.showNoticeToast({ type: hasSucceeded ? 'success' : 'warn', text });
    };
    this.runningCommand = command;
    NoticeUtil.showLoading();
    this.props.SendCabinetSettingOrder_RequestStart({
      ...order,
      callBackSuccessFn: () => finish(true, texts.success),
      callBackFailFn: message => finish(false, message || texts.failure),
    });
  }
}

export default connect(mapState, actions)(SettingIndexPage);

// In a browser `thumbColor` holds only while the switch is off.
const browserThumb = { activeThumbColor: Colors.white };

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: 40, backgroundColor: Colors.balck15 },
  label: { fontSize: 15, color: Colors.whiteD1 },
  temperature: { marginVertical: 28, fontSize: 72, color: Colors.gold },
  unit: { fontSize: 22, color: Colors.gold },
  button: { width: 160, height: 40 },
  row: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    paddingHorizontal: 15,
    backgroundColor: Colors.balck15,
  },
});
