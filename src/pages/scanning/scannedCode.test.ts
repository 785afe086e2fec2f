import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { mainDomain } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { scannedCode } from './scannedCode';

const SHOP = UrlUtil.getAppBaseUrl();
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
  [`https://${hostName('miniMall')}/xproduct/12`, 'QR_CODE', 'webPage'],
  [`https://${mainDomain}/xproduct/12`, 'QR_CODE', 'webPage'],
  [`HTTP://${hostName('hkWeb').toUpperCase()}:8080?a`, 'QR_CODE', 'webPage'],
  [`https://${hostName('appWeb')}s/7`, 'QR_CODE', 'outsideLink'],
  [`https://${mainDomain}.org/`, 'QR_CODE', 'outsideLink'],
  ['AB12CD34EF56GH', 'QR_CODE', 'cabinet'],
  ['AB12CD34EF56G', 'CODE_128', 'cabinet'],
  ['柜@1', 'QR_CODE', 'cabinet'],
])('%s as %s is a %s', (text, type, kind) => expect(scannedCode(text, type).kind).toBe(kind));

test.each(['CODE_128', 'org.iso.Code128'])('a long %s barcode is a smart label', type =>
  expect(scannedCode('ZN12ABJG34CDBD', type)).toEqual({ kind: 'smartLabel', rfId: '12ab34cd' }),
);

test.each([
  'https://example.org/',
  `https://${mainDomain}:x@example.org/`,
  `https://${mainDomain}:80@example.org/`,
  `https://example.org\\.${mainDomain}/`,
  `https://example.org/.${mainDomain}`,
  `https://user@${hostName('appWeb')}/`,
  `${SHOP}\t/a`,
])('a web code for %j is refused', url =>
  expect(scannedCode(`marvessan:web|${url}`)).toEqual({ kind: 'refused', reason: '不支持跳转到外部链接' }),
);
