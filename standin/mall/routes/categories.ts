import { localMenuConfig } from '@/store/accountIndex/memberMenu';
import { airportShop, expectShop, memberShop, overseaShop } from '@/store/category/defaultCategories';
import type { ShopCategoryConfig, ShopCategoryItemModel } from '@/store/category/records';
import { iconPicture } from '../../pictures/addresses';
import { refuse, shopApi } from '../../routing';
import type { Shop } from '../../shop';
import { findProducts } from '../catalogue';

/** Icons by the names in the app's built-in category tables. */
const icons: Record<string, string> = {
  Plus: 'crown-circle',
  GroupBuying: 'account-group',
  MemberSpecial: 'tag-heart',
  Integral: 'gift',
  PeriodWines: 'barrel',
  Live: 'play-circle',
  WhiteWines: 'glass-tulip',
  CBEN_1855: 'castle',
  CBEN_Bordeaux: 'chess-rook',
  CBEN_SaintMiLion: 'church',
  CBEN_Graff: 'gate',
  Pomerol: 'bottle-wine',
  Garage: 'garage',
  CBEN_54: 'beehive-outline',
  Sauter: 'beehive-outline',
  CBEN_GrandsCrus: 'crown',
  CBEN_PremiersCrus: 'medal',
  CBEN_CoteVillages: 'home-group',
  BourgogneFineWines: 'fruit-grapes',
  RhoneValley: 'weather-sunny',
  CBEN_35: 'bridge',
  Tuscan: 'pine-tree',
  CBEN_AmaroneDocg: 'leaf',
  CBEN_BaroloDocg: 'flower',
  CBEN_BarbarrescoDocg: 'bird',
  CBEN_BrunelloDocg: 'bank',
  CBEN_ChiantiDocg: 'hops',
  Spanish: 'fire',
  CBEN_AmericanFineWines: 'star-circle',
  Newzealand: 'sheep',
  ChileDryDew: 'image-filter-hdr',
  CBEN_15: 'terrain',
};

/** The app's own table with pictures, less the series of which the shop has no wine just now. */
const published = (shop: Shop, Type: number, { categorys }: ShopCategoryConfig): ShopCategoryConfig => {
  const isOnSale = ({ pageName, pageParams }: ShopCategoryItemModel) =>
    pageName !== 'TopicProductList' ||
    !pageParams?.['id'] ||
    findProducts(shop.products, { Type, TopicCategoryIds: Number(pageParams['id']) }).length > 0;
  const drawn = (cell: ShopCategoryItemModel) => ({
    ...cell,
    iconName: iconPicture(icons[cell.iconName]!, '#ffffff'),
    width: 26,
    height: 26,
  });
  const row = (cells: ShopCategoryItemModel[]) => cells.filter(isOnSale).map(drawn);
  return {
    categorys: categorys.map(({ items: { row1, row2 } }) => ({
      items: { row1: row(row1), row2: row(row2) },
    })),
  };
};

export default [
  shopApi<{ type: number | string }>('/common/GetShopConfig', ({ body, shop }) => {
    switch (Number(body.type)) {
      case 0:
        return published(shop, 1, memberShop);
      case 1:
        return localMenuConfig;
      case 3:
        return published(shop, 3, expectShop);
      case 4:
        return published(shop, 4, overseaShop);
      case 6:
        return published(shop, 6, airportShop);
      default:
        return refuse('没有这个商城');
    }
  }),
];
