import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { messageTarget } from './messageTarget';

const shop = UrlUtil.getAppBaseUrl();
const resId = '0f8fad5b-d9cb-469f-a165-70867728950e';

test.each([
  ['a path on the shop', 1, '/sale', { url: `${shop}/sale` }],
  ['a path that holds another address', 1, '/go?to=https://a.test', { url: `${shop}/go?to=https://a.test` }],
  ['an article', 6, '/culture/1', { url: `${UrlUtil.getWineKnowledgeBaseUrl()}/culture/1` }],
  ['an absolute address', 6, 'https://a.test/x', { url: 'https://a.test/x' }],
  ['a wine with its year', 3, `/w?resId=${resId}&year=2016`, { resId, year: '2016' }],
  ['a wine without a year', 3, `/w?id=${resId}`, { resId, year: '' }],
])('%s', (_, Type, Url, params) => expect(messageTarget({ Type, Url })).toMatchObject({ params }));

test.each([
  ['no link', 0, ''],
  ['a chat message', 2, '/chat'],
  ['a recognition without a wine', 3, '/w?year=2016'],
])('%s opens nothing', (_, Type, Url) => expect(messageTarget({ Type, Url })).toBeUndefined());
