import { randomUUID } from 'node:crypto';
import { labelUploadSalt, recordReadSalt } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type { LabelRecognition } from '@/store/discernWine/records';
import type { PopupCouponItem } from '@/store/popup/records';
import type { WineLabelRecord, WineLabelRecordPage } from '@/store/wineLabelSearchRecord/records';
import { bottlePicture } from '../../pictures/addresses';
import { readVintage, recognise } from '../../pictures/recognise';
import type { UploadedFile } from '../../requestBody';
import { Content, refuse, service, shopApi, signature } from '../../routing';
import { perShop, type Shop } from '../../shop';
import { pageOf } from '../catalogue';
import { giveCoupons } from '../coupons';
import { couponOffers } from '../seed/coupons';
import { daysAgo } from '../seed/dates';
import type { Wine } from '../seed/wines';

/** The largest image distance that counts as a match. */
const MAX_MATCH_DISTANCE = 15;
/** Beyond this distance manual recognition fails too. */
const SIMILAR = 60;
/** How long manual recognition takes. */
const ANSWERED_AFTER = 60_000;
const PAGE_SIZE = 10;

interface Upload {
  UserName: string;
  IMEI: string;
  timestamp: string;
  signature: string;
  redwine: UploadedFile;
}

interface Recognition extends WineLabelRecord {
  machineCode: string;
  /** While manual recognition is pending: its result, and when it is due. */
  answer?: { wine?: Wine; at: number };
}

const isSigned = (upload: Upload) => upload.signature === signature(upload.timestamp, labelUploadSalt);

const pageOfWine = (wine: Wine, year: number | string = '') =>
  `${UrlUtil.getWineKnowledgeBaseUrl()}/wine/reco?id=${wine.guid}&type=a&isNewApp=1&year=${year}`;

const found = (wine: Wine, year?: number) => ({
  State: 1,
  Title: wine.name,
  EnTitle: wine.nameEn,
  RightUrl: pageOfWine(wine, year),
});
const notFound = { State: 3, Title: '未能识别的酒标', EnTitle: '', RightUrl: '' };

/** The newest comes first. */
const recordsOf = perShop((shop: Shop): Recognition[] =>
  shop.products
    .filter(({ wine, type }, index) => wine && type === 1 && index % 7 === 0)
    .slice(0, 13)
    .map(({ id, wine, year }, index) => ({
      ...found(wine!, year),
      WineGuidID: `seeded-${id}`,
      IsRead: index > 1,
      PictureUrl: bottlePicture(id),
      IsArtificialRecognition: index % 5 === 0,
      CreateTimeStr: daysAgo(index * 6 + 1, (index * 2.71) % 6),
      UserName: '13800138000',
      machineCode: '',
    })),
);
const photosOf = perShop(() => new Map<string, Buffer>());

const addRecord = async (shop: Shop, upload: Upload, id: string, outcome: Partial<Recognition>) => {
  photosOf(shop).set(id, Buffer.from(await upload.redwine.content()));
  recordsOf(shop).unshift({
    State: 0,
    IsRead: false,
    Title: '等待人工识别',
    EnTitle: '',
    RightUrl: '',
    IsArtificialRecognition: false,
    ...outcome,
    WineGuidID: id,
    PictureUrl: `${UrlUtil.getImageResourceBaseUrl()}/label/${id}.jpg`,
    CreateTimeStr: daysAgo(0),
    UserName: upload.UserName,
    machineCode: upload.IMEI,
  });
};

/** Applies manual recognition results that are due. */
const settled = (shop: Shop) => {
  const records = recordsOf(shop);
  for (const record of records) {
    if (!record.answer || record.answer.at > Date.now()) continue;
    const { wine } = record.answer;
    Object.assign(record, wine ? found(wine) : notFound, {
      IsArtificialRecognition: true,
      answer: undefined,
    });
  }
  return records;
};

interface Owner {
  userName: string;
  machineCode: string;
  type: number | string;
}

/** A member's records belong to the name, a guest's to the device. */
const ownRecords = (shop: Shop, { userName, machineCode, type }: Owner) =>
  settled(shop).filter(
    record =>
      record.State === Number(type) &&
      record.UserName === userName &&
      (userName || record.machineCode === machineCode),
  );

export default [
  service<Upload>('labelRecognition', 'POST', '/Common_Api/search', async ({ body, shop }) => {
    const answer = (returnCode: number, more: Partial<LabelRecognition> = {}): LabelRecognition => ({
      returnCode,
      ...more,
    });
    if (!isSigned(body)) return answer(500, { returnMsg: '签名错误' });
    const photo = await body.redwine.content();
    const seen = await recognise(shop, photo).catch(() => undefined);
    if (!seen) return answer(500, { returnMsg: '照片无法读取，请重拍' });
    if (seen.distance > MAX_MATCH_DISTANCE) return answer(105);
    const imgid = randomUUID();
    const year = await readVintage(shop, seen.wine, photo);
    // A result that is polled for counts as read.
    await addRecord(shop, body, imgid, { ...found(seen.wine, year), IsRead: true });
    return answer(1, { returnData: { id: seen.wine.guid, imgid, status: 1, year: String(year) } });
  }),

  service<Upload & { WineGuidId: string }>(
    'api2',
    'POST',
    '/marvessanOpenWebService.asmx/WineLableUploadNew',
    async ({ body, shop }): Promise<{ result: boolean }> => {
      if (!isSigned(body)) refuse('签名错误');
      const { wine, distance } = await recognise(shop, await body.redwine.content());
      await addRecord(shop, body, body.WineGuidId, {
        answer: { wine: distance < SIMILAR ? wine : undefined, at: Date.now() + ANSWERED_AFTER },
      });
      return { result: true };
    },
  ),

  service('image', 'GET', '/label/:name', ({ params, shop }) => {
    const photo = photosOf(shop).get(params['name']!.replace(/\.jpg$/, '')) ?? refuse('没有这张图片', 404);
    return new Content('image/jpeg', photo);
  }),

  service<Owner & { page: number }>(
    'knowledge',
    'POST',
    '/WineLabel/GetWineLabelSearchRecordListByType',
    ({ body, shop }): WineLabelRecordPage => {
      const records = ownRecords(shop, body);
      return {
        result: true,
        Data: pageOf(records, body.page, PAGE_SIZE).map(
          ({ machineCode: _, answer: __, ...record }) => record,
        ),
        pageNum: Math.ceil(records.length / PAGE_SIZE),
      };
    },
  ),
  service<Owner>(
    'knowledge',
    'POST',
    '/WineLabel/GetWineLabelSearchRecordUnReadCount',
    ({ body, shop }): { UnReadCount: number } => ({
      UnReadCount: ownRecords(shop, body).filter(({ IsRead }) => !IsRead).length,
    }),
  ),
  service<{ ids: string }>(
    'knowledge',
    'POST',
    '/WineLabel/DeleteSelectWineLabel',
    ({ body, shop }): { result: boolean; msg?: string } => {
      const ids = body.ids.split(',');
      const records = recordsOf(shop);
      const kept = records.filter(({ WineGuidID }) => !ids.includes(WineGuidID));
      if (kept.length === records.length) return { result: false, msg: '记录不存在' };
      records.splice(0, records.length, ...kept);
      return { result: true };
    },
  ),
  service<{ winelabelId: string; signature: string }>(
    'knowledge',
    'POST',
    '/WineLabel/UpdateWineLabelMessageState',
    ({ body, shop }): { Result: boolean; Msg?: string } => {
      if (body.signature !== signature(body.winelabelId, recordReadSalt))
        return { Result: false, Msg: '签名错误' };
      const record = recordsOf(shop).find(({ WineGuidID }) => WineGuidID === body.winelabelId);
      if (!record) return { Result: false, Msg: '记录不存在' };
      record.IsRead = true;
      return { Result: true };
    },
  ),

  /** The camera requests them whenever it comes to the front, and says that the member has got them. */
  shopApi('/Common/GetCouponAdver', ({ member }): PopupCouponItem[] =>
    member ? giveCoupons(member, Object.values(couponOffers)) : [],
  ),
];
