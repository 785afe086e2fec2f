import { expect, test } from 'vitest';
import { AesUtil } from '@/appModules/cabinetShared/utils/AesUtil';
import { CabinetBindUtil } from './CabinetBindUtil';

const timestamp = '1767225600000';
// A cabinet's token has the same form as a screen's code: two encrypted parts.
const enciphered = AesUtil.getCabinetAuthToken;

test.each([
  ['a screen code', ` ${enciphered('A0B1C2D3E407', timestamp)} `, { cabinetCode: 'A0B1C2D3E407', timestamp }],
  ['three parts', enciphered('A0B1C2D3E407', `${timestamp}&1`), null],
  ['a code with colons', enciphered('A0:B1:C2:D3:E4:07', timestamp), null],
  ['a short timestamp', enciphered('A0B1C2D3E407', timestamp.slice(1)), null],
  ['plain text', `A0B1C2D3E407&${timestamp}`, null],
  ['nothing', '', null],
])('%s', (_, payload, expected) =>
  expect(CabinetBindUtil.getCabinetInfoFromEditPageQrCode(payload)).toEqual(expected),
);
