import { fromBase64, toBase64 } from '@/platform/base64';
import { bluetooth } from '@/platform/bluetooth';
import type { BluetoothDevice } from '@/platform/bluetooth/types';
import { osIsAndroid } from '@/platform/os';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { bytesOf, encodeCrc8, getOrder, isReplyTo } from './frames';

/** The reason is a text for the user, or the platform's error. */
type OnError = (reason: unknown) => void;
type Timer = ReturnType<typeof setTimeout>;

interface Link {
  mac_id: string;
  /** Known once the link is ready. */
  channel?: { server_uuid: string; writeId: string };
  notifications?: { remove(): void };
  /** The one write that awaits its reply. */
  pending?: { frame: string; onReply: (reply: string) => void };
}

const POWERED_OFF_NOTICE_MS = 5000;
const BALANCED_SCAN = 1;

class BleManager {
  isConnected = false;
  isBleOpen = false;
  readonly getOrder = getOrder;
  readonly encodeCrc8 = encodeCrc8;
  private stateSubscription?: { remove(): void };
  private timer?: Timer;
  private poweredOffTimer?: Timer;
  /** From the start of an attempt until it is closed. */
  private link?: Link;

  Init(onState: () => void) {
    this.onDestroy();
    bluetooth.open();
    this.NoticeStateChange(onState);
  }

  /** The callback reads `isBleOpen`. Android gets a few seconds to switch the adapter on. */
  private NoticeStateChange(onState: () => void) {
    this.stateSubscription = bluetooth.onState(state => {
      if (state !== 'PoweredOn' && state !== 'PoweredOff') return;
      clearTimeout(this.poweredOffTimer);
      this.isBleOpen = state === 'PoweredOn';
      if (this.isBleOpen) return onState();
      this.isConnected = false;
      if (osIsAndroid) {
        leavingApp();
        // When the system refuses, the notice below tells the user.
        bluetooth.enable().catch(() => {});
      }
      this.poweredOffTimer = setTimeout(onState, POWERED_OFF_NOTICE_MS);
    });
  }

  /** A device may be reported many times. */
  SearchBle(
    namePrefix: string,
    services: string[],
    onFound: (device: BluetoothDevice) => void,
    onError: OnError,
    onStop: () => void,
    scanMs = 5000,
  ) {
    clearTimeout(this.timer);
    const hasPrefix = (name: string | null) =>
      (name ?? '').toLowerCase().startsWith(namePrefix.toLowerCase());
    bluetooth.scan(services, { mode: BALANCED_SCAN }, (error, device) => {
      if (error) return onError(error);
      if (device?.serviceUUIDs?.length && [device.name, device.localName].some(hasPrefix)) onFound(device);
    });
    if (!this.isBleOpen) return;
    this.timer = setTimeout(() => {
      onStop();
      bluetooth.stopScan();
    }, scanMs);
  }

  StopSearchBle() {
    clearTimeout(this.timer);
    bluetooth.stopScan();
  }

  /** A failed attempt closes its link, so that the next one can start. A cancelled one calls nothing back. */
  ConnectBle(
    id: string,
    service: string,
    onReady: (id: string, notifyId: string, writeId: string) => void,
    onError: OnError,
  ) {
    if (this.isConnected) return onError('当前设备蓝牙已经被连接');
    const link: Link = { mac_id: id };
    this.link = link;
    this.prepare(link, service).then(
      ({ notifyId, writeId }) => {
        if (this.link !== link) return;
        link.channel = { server_uuid: service, writeId };
        this.StartNoticeBle(link, service, notifyId);
        onReady(id, notifyId, writeId);
      },
      reason => {
        if (this.link !== link) return;
        this.DisconnectBle();
        onError(reason);
      },
    );
  }

  private async prepare(link: Link, service: string) {
    const id = link.mac_id;
    await bluetooth.connect(id, { autoConnect: true });
    if (this.link !== link) throw new Error('The attempt was cancelled');
    this.isConnected = true;
    await bluetooth.discover(id);
    if (!(await bluetooth.services(id)).some(({ uuid }) => uuid === service)) throw 'serviceUUID为空';
    const characteristics = await bluetooth.characteristics(id, service);
    const notifyId = characteristics.find(({ notifiable }) => notifiable)?.uuid;
    const writeId = characteristics.find(({ writableWithResponse }) => writableWithResponse)?.uuid;
    if (!notifyId || !writeId) throw '蓝牙接收uuid和蓝牙写入uuid为空';
    return { notifyId, writeId };
  }

  private StartNoticeBle(link: Link, service: string, notifyId: string) {
    link.notifications = bluetooth.notify(link.mac_id, service, notifyId, (error, value) => {
      const { pending } = link;
      if (error || !value || !pending) return;
      const reply = Array.from(fromBase64(value), ExtraUtil.ten2Hex).join('');
      // A late reply to an earlier command must not be taken for this one's.
      if (!isReplyTo(pending.frame, reply)) return;
      link.pending = undefined;
      pending.onReply(reply);
    });
  }

  /** Does nothing without a ready link. The reply is lower-case hex text. */
  async BleWrite(frame: string, onReply: (reply: string) => void, onError: OnError) {
    const { link } = this;
    if (!this.isConnected || !link?.channel) return;
    const { server_uuid, writeId } = link.channel;
    try {
      const isUp = await bluetooth.isConnected(link.mac_id).catch(() => Promise.reject('酒柜蓝牙已断开'));
      if (!isUp) throw '酒柜蓝牙已经被其它设备连接';
      await bluetooth.write(link.mac_id, server_uuid, writeId, toBase64(Uint8Array.from(bytesOf(frame))));
      link.pending = { frame, onReply };
    } catch (reason) {
      onError(reason);
    }
  }

  /** Also cancels an attempt that is still running. */
  DisconnectBle() {
    const { link } = this;
    this.link = undefined;
    this.isConnected = false;
    if (!link) return;
    link.pending = undefined;
    link.notifications?.remove();
    // It fails when the link is down already.
    bluetooth.disconnect(link.mac_id).catch(() => {});
  }

  onDestroy() {
    this.DisconnectBle();
    clearTimeout(this.timer);
    clearTimeout(this.poweredOffTimer);
    this.stateSubscription?.remove();
    this.stateSubscription = undefined;
    bluetooth.close();
  }
}

/** The app's one Bluetooth manager: it finds a cabinet without a screen, connects, and exchanges frames. */
export const MyBle = new BleManager();
