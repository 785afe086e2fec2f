import { fromBase64, toBase64 } from '../base64';
import { advertisedDevices, CABINET_SERVICE, NOTIFY, replyTo, WRITE } from '../phone/cabinet';
import { onPhone, phone, phoneSetting } from '../phone/phone';
import type { Bluetooth } from './types';

const ADVERTISING_MS = 400;
const RADIO_MS = 50;
const SLOW_CONNECTION_MS = 70_000;

const wait = (ms = RADIO_MS) => new Promise(resolve => setTimeout(resolve, ms));
const isOn = () => phoneSetting('bluetooth') === 'on';

let scanTimer: ReturnType<typeof setInterval> | undefined;
let link: { id: string; isUp: boolean; onNotify?: (value: string) => void } | undefined;

const isLinked = (id: string) => link?.id === id && link.isUp && isOn();

const overLink = async (id: string) => {
  await wait();
  if (!link || !isLinked(id)) throw new Error(`${id} is not connected`);
  return link;
};

/** The simulated phone's adapter, with the cabinets of `phone/cabinet.ts` in range. */
export const bluetooth: Bluetooth = {
  open() {},
  close() {
    bluetooth.stopScan();
    link = undefined;
  },
  onState(listener) {
    let reported: string | undefined;
    const report = () => {
      const state = isOn() ? 'PoweredOn' : 'PoweredOff';
      if (state === reported) return;
      reported = state;
      listener(state);
    };
    const subscription = onPhone('settingChange', report);
    report();
    return subscription;
  },
  async enable() {
    await wait(1000);
    if (phoneSetting('bluetooth') === 'off') phone.set('bluetooth', 'on');
  },
  scan(services, _, listener) {
    bluetooth.stopScan();
    scanTimer = setInterval(() => {
      if (!isOn()) return;
      for (const device of advertisedDevices())
        if (device.serviceUUIDs?.some(uuid => services.includes(uuid))) listener(null, device);
    }, ADVERTISING_MS);
  },
  stopScan: () => clearInterval(scanTimer),
  async connect(id) {
    const attempt = { id, isUp: false };
    link = attempt;
    await wait(phoneSetting('cabinet') === 'slow' ? SLOW_CONNECTION_MS : 10 * RADIO_MS);
    if (link !== attempt) throw new Error('The attempt was cancelled');
    if (!isOn() || ['refuses', 'absent'].includes(phoneSetting('cabinet')))
      throw new Error(`${id} did not connect`);
    attempt.isUp = true;
    return { id };
  },
  discover: async id => void (await overLink(id)),
  async services(id) {
    await overLink(id);
    return phoneSetting('cabinet') === 'noService' ? [] : [{ uuid: CABINET_SERVICE }];
  },
  async characteristics(id) {
    await overLink(id);
    return [
      { uuid: NOTIFY, notifiable: true, writableWithResponse: false },
      { uuid: WRITE, notifiable: false, writableWithResponse: true },
    ];
  },
  notify(_id, _service, characteristic, listener) {
    const own = link;
    if (own && characteristic === NOTIFY) own.onNotify = value => listener(null, value);
    return { remove: () => delete own?.onNotify };
  },
  async isConnected(id) {
    if (phoneSetting('cabinet') === 'drops') link = undefined;
    return isLinked(id);
  },
  async write(id, _service, characteristic, value) {
    const own = await overLink(id);
    if (characteristic !== WRITE) throw new Error(`${characteristic} is not writable`);
    wait()
      .then(() => replyTo(id, fromBase64(value)))
      .then(
        reply => reply && link === own && own.onNotify?.(toBase64(reply)),
        () => delete own.onNotify,
      );
  },
  async disconnect(id) {
    if (link?.id === id) link = undefined;
  },
};
