import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import type { LabelRecognition } from '@/store/discernWine/records';
import { recognitionOutcome } from './recognitionOutcome';

const found = { id: 'w1', imgid: 'p1', status: 1 };
const wine = (year: string, query: string) => ({
  kind: 'wine',
  params: {
    resId: 'w1',
    year,
    noYearShowNoCheckYearItem: true,
    shareUrl: `${UrlUtil.getWineKnowledgeBaseUrl()}/wine/reco?id=w1&picname=p1&${query}`,
  },
});

test.each([
  ['a wine without a vintage', { returnCode: 1, returnData: found }, wine('', 'type=a&isNewApp=1&year=')],
  [
    'a code as text, another status',
    { returnCode: '1', returnData: { ...found, status: 2, year: '2015' } },
    wine('2015', 'type=b&isNewApp=1&year=2015'),
  ],
  ['no match', { returnCode: 105, returnData: found }, { kind: 'noMatch' }],
  ['success without a wine', { returnCode: 1 }, { kind: 'error', message: '识别失败' }],
  [
    'another code',
    { returnCode: 500, returnMsg: '签名错误', returnData: found },
    { kind: 'error', message: '签名错误' },
  ],
])('%s', (_, reply, expected) => expect(recognitionOutcome(reply as LabelRecognition)).toEqual(expected));
