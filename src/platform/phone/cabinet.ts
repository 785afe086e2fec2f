/** The simulated cabinet without a screen, as it behaves over Bluetooth. It shares no code with the app's frames. */
import { hosts } from '@/config/settings';
import { reach } from '../backend';
import type { BluetoothDevice } from '../bluetooth/types';
import { awaitAnswer, phoneSetting } from './phone';

export const CABINET_SERVICE = '0000a00a-0000-1000-8000-00805f9b34fb';
export const NOTIFY = '0000b003-0000-1000-8000-00805f9b34fb';
export const WRITE = '0000b002-0000-1000-8000-00805f9b34fb';

const LATE_REPLY_MS = 4000;
const WRONG_PARAMETERS = 5;

const device = (id: string, name: string): BluetoothDevice => ({
  id,
  name,
  localName: name,
  serviceUUIDs: [CABINET_SERVICE],
});

/** A cabinet's id is its code. The first is free to bind at the stand-in; the speaker is no cabinet. */
export const advertisedDevices = () => {
  if (phoneSetting('cabinet') === 'absent') return [];
  const codes = phoneSetting('cabinet') === 'several' ? ['A0B1C2D3E423', 'A0B1C2D3E412'] : ['A0B1C2D3E423'];
  return [...codes.map(code => device(code, `LB${code}`)), device('5C0FFEE00001', '客厅音箱')];
};

/** Over a whole frame, its last byte included, it is 0. */
const crc8 = (bytes: Iterable<number>) => {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x80 ? 0x07 : 0)) & 0xff;
  }
  return crc;
};

const frameOf = (command: number, ...payload: number[]) => {
  const bytes = [0xaa, 0x01, payload.length + 5, command, ...payload];
  return Uint8Array.of(...bytes, crc8(bytes));
};

const joinNetwork = async (code: string, payload: Uint8Array) => {
  const ssidLength = payload[0] ?? 0;
  const passwordLength = payload[1 + ssidLength];
  if (!ssidLength || passwordLength !== payload.length - ssidLength - 2) return WRONG_PARAMETERS;
  const ssid = new TextDecoder().decode(payload.subarray(1, 1 + ssidLength));
  const result = await awaitAnswer<number>('cabinetWifi', `${ssid}（密码 ${passwordLength} 字节）`);
  if (result === 0)
    await fetch(reach(`https://${hosts.cabinetApi.Pro}/device/joinNetwork`), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ code }),
    }).catch(console.warn);
  return result;
};

/** A damaged frame and an unknown command get no reply. */
export const replyTo = async (code: string, frame: Uint8Array) => {
  const [head, second, length, command] = frame;
  if (head !== 0xaa || second !== 0x01 || length !== frame.length || crc8(frame) !== 0) return;
  if (command === 0x06) return frameOf(command, await joinNetwork(code, frame.subarray(4, -1)));
  if (command !== 0x05) return;
  if (phoneSetting('cabinet') === 'lateReply')
    await new Promise(resolve => setTimeout(resolve, LATE_REPLY_MS));
  // The door is closed; 12 degrees, as set.
  return frameOf(command, 0, 12, 12, 0, 0, 0, 0);
};
