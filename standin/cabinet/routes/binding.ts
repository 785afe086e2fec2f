import type {
  BoundCabinet,
  CabinetItem,
  CabinetListResult,
  CabinetPictures,
} from '@/appModules/wineCabinet/store/api/records';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { searchUrl, seriesUrl } from '../../mall/seed/links';
import { bannerPicture } from '../../pictures/addresses';
import { perShop, type Shop } from '../../shop';
import { decline, type Fields, openApi, ownCabinet, userApi } from '../api';
import { cabinetsOf, cabinetsOfUser, holdingsOf, itemOf, NO_SCREEN } from '../cabinets';
import { generalItemsOf } from '../generalCabinets';
import { newId } from '../wines';

/** Each tells a user that somebody has taken over a cabinet of theirs, until they acknowledge it. */
const noticesOf = perShop(() => new Map<number, string>());

type Binding = Fields<'userName' | 'cabinetCode' | 'number'>;

const bind = (
  shop: Shop,
  { userName = '', cabinetCode = '', number }: Binding,
  hasScreen: boolean,
): BoundCabinet => {
  if (!shop.member(userName)) decline('用户不存在，请重新登录');
  const code = cabinetCode.replaceAll(':', '').toUpperCase();
  const cabinet =
    cabinetsOf(shop).find(other => other.code === code && hasScreen === (other.cabinetType !== NO_SCREEN)) ??
    decline('未找到该酒柜，请核对酒柜二维码');
  const isFirst = cabinet.owner !== userName;
  if (cabinet.owner && isFirst) {
    // A user who has set up the cabinet over Bluetooth is next to it, and needn't confirm.
    if (hasScreen && number !== '2') decline('该酒柜已被其他手机绑定', 501);
    noticesOf(shop).set(newId(shop), cabinet.owner);
  }
  cabinet.owner = userName;
  const item = itemOf(cabinet);
  return { ...item, wineCount: item.count, isFirst };
};

const adverts: AdvertItem[] = [
  {
    Title: '酒柜会员专享：左岸列级名庄',
    PictureUrl: bannerPicture(1080, 504, {
      eyebrow: '岚柏会员专享',
      title: '为酒柜添一层左岸',
      text: '列级名庄，恒温直送',
      bottles: [1011, 1002, 1008],
      theme: 'night',
    }),
    LinkURL: seriesUrl(3),
  },
  {
    Title: '值得陈年的勃艮第',
    PictureUrl: bannerPicture(1080, 504, {
      eyebrow: '窖藏之选',
      title: '十年后再开',
      text: '村级、一级园与特级园',
      bottles: [1062, 1061, 1060],
      theme: 'wine',
    }),
    LinkURL: searchUrl('勃艮第'),
  },
];

export default [
  openApi<Binding>('/shopapp/UserBindingCabinet', ({ shop, body }) => bind(shop, body, true)),
  openApi<Binding>('/shopapp/UserBindingCabinetNoScreen', ({ shop, body }) => bind(shop, body, false)),

  userApi<Fields<'cabinetId'>>('/shopapp/RemoveBingdingCabinet', ({ shop, userName, cabinetId, body }) => {
    if (cabinetId !== body.cabinetId) decline('酒柜验证失败', 502);
    ownCabinet(shop, userName, cabinetId).owner = undefined;
  }),

  openApi<Fields<'userName'>>(
    '/shopapp/GetAllCabinetsAndNoticesByShopUserName',
    ({ shop, body: { userName = '' } }): CabinetListResult => ({
      cabinets: [...cabinetsOfUser(shop, userName).map(itemOf), ...generalItemsOf(shop, userName)],
      notices: [...noticesOf(shop)].filter(([, user]) => user === userName).map(([id]) => ({ id })),
    }),
  ),

  openApi<number[]>('/shopapp/UpdateCabinetBangDingUserNoticeState', ({ shop, body: ids }) => {
    for (const id of ids) noticesOf(shop).delete(Number(id));
  }),

  openApi('/shopapp/GetAdvertListByUserName', () => adverts),

  openApi<string[]>(
    '/shopapp/GetCabinetQuantityTopFourWinesPicture',
    ({ shop, headers, body: codes }): CabinetPictures[] =>
      cabinetsOfUser(shop, String(headers.uid))
        .filter(({ code }) => codes.includes(code))
        .map(cabinet => ({
          cabinetCode: cabinet.code,
          pictureUrlList: holdingsOf(cabinet)
            .sort((a, b) => b.count - a.count)
            .flatMap(({ wine }) => wine.picUrl || [])
            .slice(0, 4),
        })),
  ),

  userApi<{ CabinetList: CabinetItem[] }>('/shopapp/UpdateCabientSort', ({ shop, userName, body }) => {
    const order = body.CabinetList.map(({ id }) => Number(id));
    cabinetsOf(shop).sort((a, b) => {
      const [first, second] = [a, b].map(({ id, owner }) => (owner === userName ? order.indexOf(id) : -1));
      return first! - second!;
    });
  }),

  // The real server has the cabinets report their bottles again; ours are always up to date.
  userApi('/shopapp/UpdateAllCabientPositionStateForUser', () => true),
];
