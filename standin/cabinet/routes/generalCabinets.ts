import type {
  VirCabinetData,
  VirCabinetItem,
  VirCabinetProductModel,
  VirCabinetWineItem,
} from '@/appModules/vir_wineCabinet/store/records';
import { daysAgo } from '../../mall/seed/dates';
import type { Shop } from '../../shop';
import { decline, type Fields, userApi } from '../api';
import { type GeneralBottle, generalCabinetsOf, generalCabinetsOfUser } from '../generalCabinets';
import { wineDetail } from '../wineDetail';
import { candidateOf, catalogueWine, findWine, newId, yearOf } from '../wines';

const MAX_LAYERS = 20;
const MAX_QUANTITY = 999;

type CabinetFields<More extends string = never> = Fields<'virCabinetId' | More>;

interface Caller<Body = CabinetFields> {
  shop: Shop;
  userName: string;
  body: Body;
}

const openCabinet = ({ shop, userName, body }: Caller) =>
  generalCabinetsOfUser(shop, userName).find(({ id }) => id === Number(body.virCabinetId)) ??
  decline('酒柜不存在或您已无权访问');

const ownedCabinet = (caller: Caller) => {
  const cabinet = openCabinet(caller);
  return cabinet.owner === caller.userName ? cabinet : decline('只有酒柜创建者可以进行此操作', 403);
};

/** Those of these comma-separated ids that the user may reach. */
const bottlesOf = ({ shop, userName }: Caller<unknown>, ids = '') =>
  generalCabinetsOfUser(shop, userName)
    .flatMap(({ bottles }) => bottles)
    .filter(({ id }) => ids.split(',').includes(String(id)));

const nameOf = (text?: string) => (text?.trim() ? text : decline('请输入酒柜名称'));

const numberUpTo = (limit: number, text: string | undefined, problem: string) =>
  /^\d+$/.test(text ?? '') && Number(text) >= 1 && Number(text) <= limit ? Number(text) : decline(problem);

const wineItemOf = ({ product, custom, ...bottle }: GeneralBottle): VirCabinetWineItem => {
  const wine = product && candidateOf(product);
  return {
    ...bottle,
    chineseName: wine?.name ?? custom?.name ?? '',
    foreignName: wine?.nameEn ?? '',
    areas: wine?.areas ?? '',
    grapeVarietys: wine?.grapes ?? '',
    price: product?.price ?? custom?.price ?? '',
    isCustom: !!custom,
    isRecognition: !!(product || custom),
  };
};

const detailOf = (shop: Shop, bottle: GeneralBottle): VirCabinetProductModel => {
  const { id, chineseName, foreignName, price, year, pictureUrl } = wineItemOf(bottle);
  const own = { id, chineseName, foreignName, price, year, wineLogo: pictureUrl };
  if (!bottle.product) return own;
  const { AreaData, ...details } = wineDetail(shop, catalogueWine(bottle.product));
  return { ...details, ...own, areaData: AreaData, priceTitle: '参考价' };
};

export default [
  // The list and the creation come before any cabinet is open, so their headers may name no user.
  userApi<Fields<'userName'>>(
    '/shopapp/GetVirtualCabinetList',
    ({ shop, body }): VirCabinetItem[] =>
      generalCabinetsOfUser(shop, body.userName).map(({ id, name, owner, bottles }) => ({
        id,
        name,
        wineCount: bottles.length,
        userType: owner === body.userName ? 0 : 1,
      })),
    'GET',
  ),

  userApi<Fields<'name' | 'userName' | 'layerCount'>>('/shopapp/AddVirtualCabinet', ({ shop, body }) => {
    const cabinet = {
      id: newId(shop),
      name: nameOf(body.name),
      owner: shop.member(body.userName ?? '')?.UserName ?? decline('用户不存在，请重新登录'),
      layerCount: numberUpTo(MAX_LAYERS, body.layerCount, '酒柜层数有误'),
      administrators: [],
      bottles: [],
    };
    generalCabinetsOf(shop).push(cabinet);
    return cabinet.id;
  }),

  userApi<CabinetFields<'name'>>(
    '/shopapp/EditVirtualCabinet',
    request => {
      ownedCabinet(request).name = nameOf(request.body.name);
    },
    'GET',
  ),

  userApi<CabinetFields>('/shopapp/DeleteVirtualCabinet', request => {
    const cabinets = generalCabinetsOf(request.shop);
    cabinets.splice(cabinets.indexOf(ownedCabinet(request)), 1);
  }),

  userApi<CabinetFields>(
    '/shopapp/GetVirtualCabinetShareUser',
    request => ownedCabinet(request).administrators,
    'GET',
  ),

  userApi<CabinetFields<'userName'>>(
    '/shopapp/VirtualCabinetShare',
    request => {
      const { owner, administrators } = ownedCabinet(request);
      const userName = request.body.userName || decline('请输入澄醴阁账号');
      if (userName === owner) decline('不能添加自己为管理员');
      if (administrators.some(user => user.userName === userName)) decline('该用户已是管理员');
      administrators.push({ id: request.shop.member(userName)?.AccountId ?? newId(request.shop), userName });
    },
    'GET',
  ),

  userApi<CabinetFields<'uid'>>(
    '/shopapp/VirtualCabinetCancelShare',
    request => {
      const cabinet = ownedCabinet(request);
      cabinet.administrators = cabinet.administrators.filter(({ id }) => String(id) !== request.body.uid);
    },
    'GET',
  ),

  userApi<CabinetFields>(
    '/shopapp/GetVirtualCabinetWineList',
    (request): VirCabinetData => {
      const { name, layerCount, bottles } = openCabinet(request);
      const layerDetail = Array.from({ length: layerCount }, (_, index) => {
        const wines = bottles.filter(({ layer }) => layer === index + 1).map(wineItemOf);
        return { layer: index + 1, wineCount: wines.length, wines: wines.length ? wines : undefined };
      });
      return { cabinetName: name, wineTotalCount: bottles.length, layerDetail };
    },
    'GET',
  ),

  userApi<CabinetFields<'layer' | 'year' | 'quantity'>>('/shopapp/AddVirtualCabinetWine', request => {
    const { shop, body } = request;
    const cabinet = openCabinet(request);
    const layer = numberUpTo(cabinet.layerCount, body.layer, '酒柜层号有误');
    const bottles = Array.from({ length: numberUpTo(MAX_QUANTITY, body.quantity, '存储数量有误') }, () => ({
      id: newId(shop),
      layer,
      year: body.year ?? '',
      pictureUrl: '',
      createdTime: daysAgo(0),
    }));
    cabinet.bottles.push(...bottles);
    return bottles.map(({ id }) => id);
  }),

  userApi<Fields<'virWineIdList' | 'wineId' | 'year' | 'pictureUrl'>>(
    '/shopapp/UpdateVirtualCabinetWine',
    request => {
      const { virWineIdList, wineId, year = '', pictureUrl = '' } = request.body;
      const { product } = findWine(request.shop, wineId, yearOf(year)) ?? decline('未找到该酒款');
      return bottlesOf(request, virWineIdList).map(bottle =>
        wineItemOf(Object.assign(bottle, { product, custom: undefined, year, pictureUrl })),
      );
    },
  ),

  userApi<Fields<'virWineIdList' | 'name' | 'year' | 'price' | 'pictureUrl'>>(
    '/shopapp/UpdateVirtualCabinetCustomWine',
    request => {
      const { virWineIdList, name = '', price = '', year = '', pictureUrl = '' } = request.body;
      for (const bottle of bottlesOf(request, virWineIdList))
        Object.assign(bottle, { product: undefined, custom: { name, price }, year, pictureUrl });
    },
  ),

  userApi<Fields<'virWineId'>>('/shopapp/DeleteVirtualCabinetWine', request => {
    const bottle = bottlesOf(request, request.body.virWineId)[0] ?? decline('酒款不存在');
    for (const cabinet of generalCabinetsOf(request.shop))
      cabinet.bottles = cabinet.bottles.filter(other => other !== bottle);
  }),

  userApi<Fields<'virWineId'>>(
    '/shopapp/GetVirtualCabinetWineDetailInfo',
    request => detailOf(request.shop, bottlesOf(request, request.body.virWineId)[0] ?? decline('酒款不存在')),
    'GET',
  ),
];
