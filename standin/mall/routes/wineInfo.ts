import { wineDatabaseToken } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type {
  PlusProductAds,
  VintageInfoRecord,
  WineDatabaseReply,
  WineryRecord,
  WineryWines,
} from '@/store/wineInfo/records';
import { bottlePicture } from '../../pictures/addresses';
import { refuse, service } from '../../routing';
import type { Product, Shop } from '../../shop';
import { competition, findProducts, listItem, medalOf, scoresOf } from '../catalogue';
import { estateNameEn, estateOf, grapeProfile, placesOf, regionProfile } from '../profiles';
import { countries, grapes, guides, named, regions } from '../seed/geography';
import { productUrl } from '../seed/links';
import { type Wine, wines } from '../seed/wines';

const wineOf = (guid: string) => wines.find(wine => wine.guid === guid.toLowerCase());

/** The bottles of a wine, one a vintage: what the shop sells itself, then the other channels. */
const vintagesOf = (shop: Shop, wine: Wine): Product[] =>
  shop.products
    .filter(product => product.wine?.guid === wine.guid && product.published)
    .sort((a, b) => b.year - a.year || a.type - b.type)
    .filter(({ year }, index, all) => year !== all[index - 1]?.year);

const winesOfEstate = (wine: Wine) => wines.filter(other => estateOf(other) === estateOf(wine));

const regionNames = (wine: Wine) => {
  const region = named(regions, wine.regionId);
  return { region, country: named(countries, region.countryId) };
};
const grapeNames = (wine: Wine) => wine.grapes.map(([id]) => named(grapes, id).Name).join('、');

/** One winery has every field filled in. */
const fullProfile: WineryRecord = {
  Owner: '德拉克家族',
  Grade: '列级名庄',
  YearlyCapacity: '约 18 万瓶',
  RedGrapeArea: '46 公顷',
  RedGrapeRatio: '92%',
  WhiteGrapeArea: '4 公顷',
  WhiteGrapeRatio: '8%',
  OtherVariety: '小维多、长相思',
  OtherName: '修院小径副牌',
  VinesAge: '42 年',
  Superficie: '50 公顷',
  Website: 'www.saint-laurent.example',
  Ouverture: '周一至周五 9:00-17:00，需预约',
  Address: '修院路 1 号',
  CultureType: '有机种植',
  Contact: '克莱尔·德拉克',
  Phone: '+33 5 00 00 00 00',
  Fax: '+33 5 00 00 00 01',
  EMail: 'visite@saint-laurent.example',
};

const winery = (wine: Wine): WineryRecord => {
  const { region, country } = regionNames(wine);
  const estate = winesOfEstate(wine);
  return {
    Fid: estate[0]!.guid,
    ChineseName: estateOf(wine),
    ForeignName: estateNameEn(estate[0]!),
    Cover: `view/${estate[0]!.guid.slice(0, 8)}-estate.jpg`,
    Content: `<p>${estateOf(wine)}位于${placesOf(region.Name, wine.appellation).join('')}，世代以手工采收、分地块酿造。</p><p>${region.about}</p>`,
    MainVariety: grapeNames(wine),
    PrincipalName: estate.map(({ name }) => name).join('、'),
    SoilType: region.soil,
    VendangesType: '手工采摘',
    Country: country.Name,
    AreaName: region.Name,
    ...(estateOf(wine) === '圣洛朗修院酒庄' && fullProfile),
  };
};

const vintageInfo = (product: Product): VintageInfoRecord => {
  const { year, price, promotionPrice, capacity, type } = product;
  return {
    pf: scoresOf(product).map(({ ScoreString }, index) => ({
      score: ScoreString,
      year: String(year),
      critic: guides[index]!.Name,
      criticSummary: `${guides[index]!.Name}（${guides[index]!.en}）每年盲品上千款葡萄酒，以百分制评分。`,
    })),
    hj: [medalOf(product)]
      .filter(grade => grade !== undefined)
      .map(grade => ({
        grade,
        year: String(year),
        agency: competition,
        agencySummary: '每年春天在云港举行，各国评委盲品打分。',
      })),
    winelogo: bottlePicture(product.id),
    price: `¥${Math.round(price * 1.08)}`,
    years: String(year),
    mallUrl: productUrl(product),
    mallPrices: `¥${promotionPrice ?? price}`,
    displayPriceModel: {
      PriceTitle: { 1: '会员商城价', 3: '期酒价', 4: '跨境价', 6: '机场店价' }[type],
      YearCapaCityStr: `${year}年 ${capacity}`,
    },
    GrapeVariety: listItem(product).WineGrapeNames,
  };
};

export default [
  service('api2', 'GET', '/marvessanOpenWebService.asmx/Wine', ({ query, shop }): WineDatabaseReply => {
    if (query['token'] !== wineDatabaseToken) refuse('无权访问');
    const wine = wineOf(query['id'] ?? '');
    if (!wine) return { Result: false };
    const { region, country } = regionNames(wine);
    const vintages = vintagesOf(shop, wine);
    return {
      Result: true,
      VintageShowYear: vintages[0]?.year ?? 0,
      wineData: {
        Id: wine.guid,
        Price: wine.price,
        AreaId: wine.regionId,
        ChateauId: winesOfEstate(wine)[0]!.guid,
        ChineseName: wine.name,
        ForeignName: wine.nameEn,
        WineLogo: vintages[0] && bottlePicture(vintages[0].id),
        Summary: `${named(grapes, wine.grapes[0]![0]).about}${region.about}`,
        Vintages: vintages.map(({ year }) => ({
          Id: `${wine.guid}-${year}`,
          WineId: wine.guid,
          Year: year,
          Taste: named(grapes, wine.grapes[0]![0]).about.split('，')[0],
        })),
        Chateau: winery(wine),
        Areas: [{ ChineseName: country.Name, ForeignName: country.en }],
        Area: {
          ChineseName: region.Name,
          ForeignName: region.en,
          Cover: `view/${region.en.toLowerCase().replace(/\W+/g, '-')}.jpg`,
          Content: regionProfile(region.Id),
        },
        GrapeVarietys: wine.grapes.map(([id]) => {
          const { Name, en } = named(grapes, id);
          return { Id: String(id), ChineseName: Name, ForeignName: en, Content: grapeProfile(id) };
        }),
      },
    };
  }),

  service<{ vintageid: string; wineid: string }>(
    'knowledge',
    'POST',
    '/wine/GetWineInfo',
    ({ body, shop }): VintageInfoRecord => {
      const wine = wineOf(body.wineid);
      const vintages = wine ? vintagesOf(shop, wine) : [];
      // Without a vintage the request is for the wine in general.
      const vintage = vintages.find(({ year }) => body.vintageid.endsWith(`-${year}`)) ?? vintages[0];
      return vintage ? vintageInfo(vintage) : { pf: [], hj: [] };
    },
  ),

  service<{ id: string }>('knowledge', 'POST', '/winery/ajax/wine', ({ body, shop }): WineryWines => {
    const wine = wineOf(body.id);
    return {
      rows: (wine ? winesOfEstate(wine) : []).map(other => {
        const [bottle] = vintagesOf(shop, other);
        return {
          id: other.guid,
          url: `${UrlUtil.getWineKnowledgeBaseUrl()}/wine/reco?id=${other.guid}`,
          cover: bottle && bottlePicture(bottle.id),
          cname: other.name,
          fname: other.nameEn,
          areaName: placesOf(regionNames(other).region.Name, other.appellation).join(' » '),
          grapeName: grapeNames(other),
          productShopUrl: bottle ? productUrl(bottle) : '',
        };
      }),
    };
  }),

  /** Wines like this one: of its region, and of about its price. */
  service(
    'wineApi',
    'GET',
    '/WebServices/AdInfo_WebService.asmx/GetPlusProductAdInfo',
    ({ query, shop }): PlusProductAds => {
      const price = Number(query['price']) || 0;
      const alike = findProducts(shop.products, { Type: 1, ProductAreaIds: query['areaId'] })
        .filter(({ wine }) => wine?.guid !== query['wineId'])
        .sort((a, b) => Math.abs(a.price - price) - Math.abs(b.price - price));
      return {
        ResultState: true,
        ResultCode: 200,
        ResultMessage: '',
        ResultData: {
          adverts: shop.content.banners['MEMBER_SHOP']?.slice(0, 2) ?? null,
          recommentProducts: alike.slice(0, 4).map(product => listItem(product)),
        },
      };
    },
  ),
];
