import { expect, test } from 'vitest';
import { scannedCode } from './scannedCode';

const SHOP = 'https://www.marvessan.example';
const GUID = '50B083C5-EA14-6F2C-8F26-017DAA18C6A5';
const byId = { isGetProductDetailById: true, productId: '7' };

test.each([
  [`${SHOP}/activity/downloadapp?tltoken=ab_1-x&y`, { kind: 'computerLogin', token: 'ab_1' }],
  [`${SHOP}/CSPRODUCT/12`, { kind: 'product', params: { productType: 4, productId: 12 } }],
  [
    `${SHOP}/eproduct/12?cid=AB12`,
    { kind: 'product', params: { productType: 3, productId: 12 }, source: 'ab12' },
  ],
  [
    `${SHOP}/${GUID}/2016`,
    { kind: 'product', params: { isGetProductDetailByGuidAndYear: true, wineGuid: GUID, wineYear: '2016' } },
  ],
  [`${SHOP}/7?cid=AB&cid&cid=x=y`, { kind: 'product', params: byId, source: 'ab' }],
  [`${SHOP}/7?cid=a;Secure`, { kind: 'product', params: byId }],
  ['MARVESSAN:CID\\AII|a+B=', { kind: 'cabinetScreen', payload: 'a+B=' }],
  [`marvessan:web|${SHOP}/a`, { kind: 'webPage', url: `${SHOP}/a` }],
  ['你好', { kind: 'refused', reason: '不支持当前二维码,内容：你好' }],
])('%s', (text, expected) => expect(scannedCode(text, 'QR_CODE')).toEqual(expected));

test.each([
  ['https://minimall.marvessan.example/xproduct/12', 'QR_CODE', 'webPage'],
  ['https://marvessan.example/xproduct/12', 'QR_CODE', 'webPage'],
  ['HTTP://WWW.marvessanhk.example:8080?a', 'QR_CODE', 'webPage'],
  ['https://www.marvessan.examples/7', 'QR_CODE', 'outsideLink'],
  ['https://marvessan.example.org/', 'QR_CODE', 'outsideLink'],
  ['AB12CD34EF56GH', 'QR_CODE', 'cabinet'],
  ['AB12CD34EF56G', 'CODE_128', 'cabinet'],
  ['柜@1', 'QR_CODE', 'cabinet'],
])('%s as %s is a %s', (text, type, kind) => expect(scannedCode(text, type).kind).toBe(kind));

test.each(['CODE_128', 'org.iso.Code128'])('a long %s barcode is a smart label', type =>
  expect(scannedCode('ZN12ABJG34CDBD', type)).toEqual({ kind: 'smartLabel', rfId: '12ab34cd' }),
);

test.each([
  'https://example.org/',
  'https://marvessan.example:x@example.org/',
  'https://marvessan.example:80@example.org/',
  'https://example.org\\.marvessan.example/',
  'https://example.org/.marvessan.example',
  'https://user@www.marvessan.example/',
  `${SHOP}/\ta`,
])('a web code for %j is refused', url =>
  expect(scannedCode(`marvessan:web|${url}`)).toEqual({ kind: 'refused', reason: '不支持跳转到外部链接' }),
);
