import { DiscernPollingState } from '@/appModules/wineCabinet/constants/enums';
import type { DiscernPollingResult, RecognitionResult } from '@/appModules/wineCabinet/store/api/records';
import { UrlUtil } from '@/config/UrlUtil';
import { md5 } from '../../crypto';
import { pageOf } from '../../mall/catalogue';
import { recognise } from '../../pictures/recognise';
import type { UploadedFile } from '../../requestBody';
import { Content, refuse, service } from '../../routing';
import { perShop, type Shop } from '../../shop';
import { CountedRows, decipher, decline, encipher, type Fields, ownCabinet, userApi } from '../api';
import { CABINET_OWNER, type Cabinet, dayOf, slotsOf } from '../cabinets';
import {
  type CabinetWine,
  candidateOf,
  catalogue,
  customWine,
  findWine,
  matchesKeyword,
  newId,
  type WineProduct,
  yearOf,
} from '../wines';

/** The largest image distance that counts as a match. */
const MAX_MATCH_DISTANCE = 15;
const SCREEN_CODE_LIFETIME_MS = 10 * 60_000;

const photosOf = perShop(() => new Map<string, Buffer>());

/** The catalogue wines that each user has bound to smart labels, newest first. */
const boundWinesOf = perShop(shop => new Map([[CABINET_OWNER, catalogue(shop).slice(0, 12)]]));

const keepPhoto = async (shop: Shop, file?: UploadedFile) => {
  const photo = await (file?.content?.() ?? decline('请上传酒款照片'));
  const name = `${newId(shop)}.jpg`;
  photosOf(shop).set(name, Buffer.from(photo));
  return { photo, url: `${UrlUtil.getImageResourceBaseUrl()}/cabinet-label/${name}` };
};

/** The wine itself, then the others of its commune: the catalogue has one wine for each estate. */
const relatedTo = (shop: Shop, wineId?: string) => {
  const product = catalogue(shop).find(({ wine }) => wine.guid === wineId) ?? decline('未找到该酒款');
  return [
    product,
    ...catalogue(shop).filter(
      other => other !== product && other.wine.appellation === product.wine.appellation,
    ),
  ];
};

type Paging = Fields<'pageIndex' | 'pageSize'>;
const candidates = (products: WineProduct[], { pageIndex, pageSize }: Paging) =>
  new CountedRows(pageOf(products, pageIndex, pageSize).map(candidateOf), products.length);

/** Lays a bottle into the first free position, or changes the wine of a label that is there already. */
const storeBottle = (cabinet: Cabinet, wine: CabinetWine, rfid: string) => {
  const held = cabinet.bottles.find(bottle => bottle.rfid === rfid);
  if (held) return void Object.assign(held, { wine });
  const slot =
    slotsOf(cabinet).find(
      ({ layer, column }) =>
        !cabinet.bottles.some(bottle => bottle.layer === layer && bottle.column === column),
    ) ?? decline('酒柜已满');
  cabinet.bottles.push({ wine, rfid, ...slot });
  cabinet.accesses.push({ day: dayOf(0), isStored: true, wine, count: 1 });
};

/** Fills in the bottle that this code's screen asks for, also when it has been filled in before. */
const fillScreen = (shop: Shop, userName: string, verifyText = '', wine: CabinetWine) => {
  const cabinetCode = decipher(verifyText)[0] ?? decline('酒柜信息有误，请重新扫码');
  storeBottle(ownCabinet(shop, userName, cabinetCode), wine, md5(verifyText).slice(0, 8));
};

type Photo = { formFile?: UploadedFile };

const describedWine = async (
  shop: Shop,
  name: string | undefined,
  { year, formFile }: Photo & Fields<'year'>,
) =>
  customWine(shop, {
    name: name?.trim() || decline('请输入酒款名称'),
    year: yearOf(year),
    picUrl: (await keepPhoto(shop, formFile)).url,
  });

export default [
  userApi<{ imgfile?: UploadedFile }>(
    '/shopapp/GetSearchWinesByImage',
    async ({ shop, body }): Promise<RecognitionResult> => {
      const { photo, url } = await keepPhoto(shop, body.imgfile);
      const { wine, distance } = await recognise(shop, photo).catch(() => decline('照片无法读取，请重拍'));
      return {
        searchImageUrl: url,
        wineList:
          distance > MAX_MATCH_DISTANCE ? [] : relatedTo(shop, wine.guid).slice(0, 2).map(candidateOf),
      };
    },
  ),

  service(
    'image',
    'GET',
    '/cabinet-label/:name',
    ({ shop, params }) =>
      new Content('image/jpeg', photosOf(shop).get(params.name ?? '') ?? refuse('没有这张图片', 404)),
  ),

  userApi<Paging & Fields<'wineId' | 'searchValue'>>(
    '/shopapp/GetAllWinesOfSameChateauByWineId',
    ({ shop, body }) =>
      candidates(
        relatedTo(shop, body.wineId).filter(({ wine }) => matchesKeyword(wine, body.searchValue)),
        body,
      ),
  ),

  userApi<Paging & Fields<'word'>>('/shopapp/GetProductsPageListBySearchStr', ({ shop, body }) =>
    candidates(
      catalogue(shop).filter(({ wine }) => matchesKeyword(wine, body.word)),
      body,
    ),
  ),

  userApi<Paging>('/shopapp/GetProductBindingHistoryPageListNew', ({ shop, userName, body }) =>
    candidates(boundWinesOf(shop).get(userName) ?? [], body),
  ),

  // The main scanner opens this flow without a current cabinet, so the form's cabinet counts.
  userApi<Photo & Fields<'rfId' | 'year' | 'wineId' | 'productName' | 'cabinetId'>>(
    '/shopapp/BindOrAddNewWine',
    async ({ shop, userName, body }) => {
      if (!/^[\da-z]{8}$/.test(body.rfId ?? '')) decline('智能标签条码有误');
      const cabinet = Number(body.cabinetId) ? ownCabinet(shop, userName, body.cabinetId) : undefined;
      const wine = body.wineId
        ? (findWine(shop, body.wineId, yearOf(body.year)) ?? decline('未找到该酒款'))
        : await describedWine(shop, body.productName, body);
      if (cabinet && cabinet.cabinetType !== 'LB360') storeBottle(cabinet, wine, body.rfId ?? '');
      const others = (boundWinesOf(shop).get(userName) ?? []).filter(
        other => other.wine.guid !== body.wineId,
      );
      if (wine.product) boundWinesOf(shop).set(userName, [wine.product, ...others]);
    },
  ),

  userApi<Fields<'cabinetCode' | 'timeStamp'>>(
    '/shopapp/PollingAccessByQrCode',
    ({ shop, userName, body }): DiscernPollingResult => {
      ownCabinet(shop, userName, body.cabinetCode);
      return Date.now() - Number(body.timeStamp) < SCREEN_CODE_LIFETIME_MS
        ? { state: DiscernPollingState.TAKED, msg: '' }
        : { state: DiscernPollingState.NO_TIMESTAMP, msg: '二维码已失效，请重新扫描酒柜屏幕' };
    },
  ),

  userApi<Fields<'wineId' | 'checkYear' | 'verifyText'>>(
    '/shopapp/SendSelectedWineToCabinet',
    ({ shop, userName, body }) => {
      const wine = findWine(shop, body.wineId, yearOf(body.checkYear)) ?? decline('未找到该酒款');
      fillScreen(shop, userName, body.verifyText, wine);
    },
  ),

  userApi<Photo & Fields<'name' | 'year' | 'verifyText'>>(
    '/shopapp/CommitWineDataToCabinet',
    async ({ shop, userName, body }) =>
      fillScreen(shop, userName, body.verifyText, await describedWine(shop, body.name, body)),
  ),

  // The QR code that a cabinet's screen shows on its edit page.
  service('cabinetApi', 'GET', '/device/screenCode', ({ query }): { text: string } => ({
    text: `marvessan:cid\\aii|${encipher(`${query.cabinetCode}&${Date.now()}`)}`,
  })),
];
