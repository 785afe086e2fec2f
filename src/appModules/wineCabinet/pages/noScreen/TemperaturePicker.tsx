import { createRef } from 'react';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CabinetBleCommand, temperatureFrame } from '../../bluetooth/frames';
import { TemperatureWheel, type TemperatureWheelHandle } from '../../components/TemperatureWheel';
import { DeviceModel } from '../../constants/enums';
import type { cabinet512Actions } from '../../store/cabinet512/actions';
import { showWarning } from '../../utils/cabinetNotices';

const ORDER_LIMIT_MS = 60_000;

interface Props {
  cabinetCode: string;
  sendOrder: typeof cabinet512Actions.sendOrderToCabinetNoScreen_RequestStart;
  onSet: (degrees: number) => void;
}

/** Picks a temperature and sends it to the cabinet through the server. */
export class TemperaturePicker extends BaseModel<Props> {
  private readonly picker = createRef<TemperatureWheelHandle>();
  private orderIsSending = false;

  override render() {
    return <TemperatureWheel ref={this.picker} onConfirm={this.send} />;
  }

  open(degrees: number) {
    this.picker.current?.open(degrees);
  }

  close() {
    this.picker.current?.close();
  }

  override doSomeThingBeforeWillUnmount() {
    if (this.orderIsSending) NoticeUtil.hideLoading();
  }

  private send = (value: number) => {
    if (this.orderIsSending) return;
    this.orderIsSending = true;
    let isSettled = false;
    const settle = (report: () => void) => {
      if (isSettled || !this.mounted) return;
      isSettled = true;
      this.orderIsSending = false;
      cancelLimit();
      NoticeUtil.hideLoading();
      report();
    };
    const fail = (text: string) => settle(() => showWarning(text || '温度设置失败', 3000));
    const cancelLimit = this.after(ORDER_LIMIT_MS, () => fail('设置温度指令发送超时'));
    const { cabinetCode, sendOrder, onSet } = this.props;
    sendOrder(
      {
        cabinetCode,
        deviceModel: DeviceModel.LB360,
        queryCommand: temperatureFrame(value),
        instruction: CabinetBleCommand.SET,
        value,
      },
      () => NoticeUtil.showLoading(),
      () =>
        settle(() => {
          onSet(value);
          NoticeUtil.showNoticeToast({
            type: 'success',
            text: `温度成功设置为${value}℃`,
            subText: '请等待温度变化',
            duration: 3500,
          });
        }),
      fail,
    );
  };
}
