import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { advertTarget } from './advertTarget';
import { textAreaHeight } from './advertText';

const web = (url: string) => ({ routeName: 'WebViewPage', params: { url, title: '酒', showNavBar: true } });

test.each<[AdvertItem, ReturnType<typeof advertTarget>]>([
  [{ LinkURL: '/a', Url: 'https://b.example/' }, web(`${UrlUtil.getAppBaseUrl()}/a`)],
  [{ LinkURL: 'null', Url: 'https://b.example/' }, web('https://b.example/')],
  [{ PageName: 'WebViewPage', Url: '/b' }, web(`${UrlUtil.getAppBaseUrl()}/b`)],
  [
    { PageName: 'WebViewPage', PageParams: { url: 'c' }, Url: '/b' },
    { routeName: 'WebViewPage', params: { url: 'c' } },
  ],
  [{ PageName: 'Search' }, { routeName: 'Search', params: undefined }],
  [{}, undefined],
])('%o', (advert, target) => expect(advertTarget({ Title: '酒', ...advert })).toEqual(target));

const long = '酒'.repeat(200);

test.each<[string, AdvertItem[], number]>([
  ['nothing to say', [{ Title: '酒' }, {}], 0],
  ['several', [{}, { Content: '酒' }], 188],
  ['one with little to say', [{ Title: '酒', Content: '酒' }], 34 + 22 * 2],
  ['one with a long text', [{ Title: '酒', Content: long }], 34 + 22 * 7],
  ['one with a long title too', [{ Title: long, Content: long }], 34 + 22 * 7],
  ['one without a title', [{ Content: '酒' }], 34 + 22 * 3],
])('text height for %s', (_, adverts, height) => expect(textAreaHeight(adverts, 375)).toBe(height));
