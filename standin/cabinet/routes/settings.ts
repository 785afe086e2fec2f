import type { CabinetSettings, NoScreenCabinetStatus } from '@/appModules/wineCabinet/store/api/records';
import { refuse, service } from '../../routing';
import { cabinetApi, decline, type Fields, requireOnline } from '../api';
import { type Cabinet, cabinetsOf, countOf, setTemperature, temperatureOf } from '../cabinets';

const JOINING_MS = 4000;

const setDegrees = (cabinet: Cabinet, degrees: number) => {
  if (!Number.isInteger(degrees) || degrees < 5 || degrees > 20) decline('温度需在5至20℃之间');
  setTemperature(cabinet, degrees);
};

/** CRC-8 with the polynomial 0x07. Over a whole frame, its last byte included, it is 0. */
const crc8 = (bytes: Buffer) =>
  bytes.reduce((sum, byte) => {
    let crc = sum ^ byte;
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x80 ? 0x07 : 0)) & 0xff;
    return crc;
  }, 0);

export default [
  cabinetApi(
    '/shopapp/GetCabinetSettings',
    ({ cabinet }): CabinetSettings => ({
      temperature: cabinet.cooling.to,
      isDoorCloseAlarm: cabinet.isDoorCloseAlarm,
    }),
    'GET',
  ),

  cabinetApi('/shopapp/SendCabinetSettingOrder', ({ cabinet, query: { dataType, value } }) => {
    requireOnline(cabinet);
    if (dataType === 'UpdateTemperature') setDegrees(cabinet, Number(value));
    else if (dataType === 'DoorAlarmSwitch') cabinet.isDoorCloseAlarm = value === '1';
    else decline('不支持的指令');
  }),

  cabinetApi(
    '/shopapp/GetCabinetNoScreenState',
    ({ cabinet }): NoScreenCabinetStatus => ({
      state: cabinet.isOnLine,
      isSendSuccess: cabinet.isOnLine,
      standBy: cabinet.standBy,
      name: cabinet.name,
      temp: temperatureOf(cabinet),
      tempSet: cabinet.cooling.to,
      wineCount: countOf(cabinet.stock),
    }),
  ),

  cabinetApi<Fields<'newName'>>('/shopapp/UpdateCabinetName', ({ cabinet, body }) => {
    cabinet.name = body.newName?.trim() || decline('请输入酒柜名称');
    return cabinet.name;
  }),

  cabinetApi<Fields<'queryCommand' | 'instruction' | 'value'>>(
    '/ConnectionSocket/SendUpdateDataOrderToCabinetNoScreen',
    ({ cabinet, body }) => {
      requireOnline(cabinet);
      const frame = Buffer.from(body.queryCommand ?? '', 'hex');
      const [head, , length, command, degrees] = frame;
      if (head !== 0xaa || length !== frame.length || crc8(frame) !== 0) decline('指令校验失败');
      if (command !== 6 || body.instruction !== '06' || degrees !== Number(body.value))
        decline('不支持的指令');
      setDegrees(cabinet, Number(body.value));
    },
  ),

  // A cabinet has taken new Wi-Fi settings, and reaches the server a little later.
  service<{ code: string }>('cabinetApi', 'POST', '/device/joinNetwork', ({ shop, body }) => {
    const cabinet = cabinetsOf(shop).find(({ code }) => code === body.code) ?? refuse('没有这台酒柜', 404);
    cabinet.isOnLine = false;
    setTimeout(() => (cabinet.isOnLine = true), JOINING_MS);
  }),

  // What happens at the cabinet itself: its plug is pulled, or it goes into stand-by.
  service<{ id: number } & Partial<Pick<Cabinet, 'isOnLine' | 'standBy' | 'owner'>>>(
    'cabinetApi',
    'POST',
    '/device/state',
    ({ shop, body }) => {
      const cabinet = cabinetsOf(shop).find(({ id }) => id === body.id) ?? refuse('没有这台酒柜', 404);
      const { isOnLine, standBy, owner } = { ...cabinet, ...body };
      Object.assign(cabinet, { isOnLine, standBy, owner });
    },
  ),
];
