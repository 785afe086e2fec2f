/** The frames of a cabinet without a screen, as hex text: AA, 01, length, command, payload, CRC. */
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { CabinetDeviceData } from '../params';

const { ten2Hex, char2Hex, hexStrToHexArray } = ExtraUtil;

/** Over Bluetooth 06 sets the Wi-Fi network; through the server it sets the temperature. */
export const CabinetBleCommand = { READ_DEVICE_DATA: '05', SET: '06' } as const;

/** The length is one byte. */
const MAX_FRAME_BYTES = 255;

export const bytesOf = (hex: string) => hexStrToHexArray(hex).map(byte => Number.parseInt(byte, 16));

/** CRC-8 with the polynomial 0x07. */
export const encodeCrc8 = (hexBytes: string[]) => {
  let crc = 0;
  for (const byte of hexBytes) {
    crc ^= Number.parseInt(byte, 16);
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x80 ? 0x07 : 0)) & 0xff;
  }
  return ten2Hex(crc).toUpperCase();
};

const frameLength = (command: string, payload: string) => (command.length + payload.length) / 2 + 4;

export const getOrder = (command: string, secondByte: string, payload = '') => {
  const text = `AA${secondByte}${ten2Hex(frameLength(command, payload))}${command}${payload}`;
  return (text + encodeCrc8(hexStrToHexArray(text))).toUpperCase();
};

export const deviceDataFrame = () => getOrder(CabinetBleCommand.READ_DEVICE_DATA, '01');

export const temperatureFrame = (degrees: number) => getOrder(CabinetBleCommand.SET, '01', ten2Hex(degrees));

/** Undefined when name and password don't fit into one frame. The password is readable in it: never log it. */
export const wifiFrame = (ssid: string, password: string) => {
  const payload = [ssid, password]
    .map(char2Hex)
    .map(hex => ten2Hex(hex.length / 2) + hex)
    .join('');
  if (frameLength(CabinetBleCommand.SET, payload) > MAX_FRAME_BYTES) return undefined;
  return getOrder(CabinetBleCommand.SET, '01', payload);
};

export const isReplyTo = (frame: string, reply: string) => bytesOf(reply)[3] === bytesOf(frame)[3];

const payloadOf = (reply: string, length: number) => {
  const bytes = bytesOf(reply);
  return bytes.length === length && bytes[1] === 1 ? bytes.slice(4, -1) : undefined;
};

export const deviceDataOf = (reply: string): CabinetDeviceData | null => {
  const payload = payloadOf(reply, 12);
  if (!payload) return null;
  const [doorState = 0, temperature = 0, setTemperature = 0] = payload;
  return { doorState, temperature, setTemperature };
};

const wifiFailures: Record<number, string> = {
  1: 'Wi-Fi密码错误',
  2: 'CCID错误',
  3: '未找到要连接的wifi',
  5: '请检查设定的wifi参数',
};

/** Undefined when the cabinet has taken the settings. */
export const wifiFailureOf = (reply: string) => {
  const result = payloadOf(reply, 6)?.[0] ?? -1;
  return result === 0 ? undefined : `酒柜Wi-Fi设置失败，${wifiFailures[result] ?? '请重试'}`;
};
