import { expect, test } from 'vitest';
import { codeEvent } from './types';

test.each([
  ['a kind of the reader', 'qr', { data: 'x', type: 'qr' }],
  ['the same kind under another name', 'QR_CODE', { data: 'x', type: 'QR_CODE' }],
  [
    'a kind of the detector alone',
    'org.iso.Code128',
    { barcodes: [{ data: 'x', format: 'org.iso.Code128' }] },
  ],
  ['a kind that the screen does not want', 'ean_13', undefined],
  ['a kind unknown to the app', 'maxi_code', { data: 'x', type: 'maxi_code' }],
])('a code of %s', (_, type, event) =>
  expect(codeEvent({ data: 'x', type }, { kinds: ['qr'], detectorKinds: ['qr', 'code128'] })).toEqual(event),
);
