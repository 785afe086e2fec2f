import type { SearchTip } from '@/store/search/records';
import { shopApi } from '../../routing';
import type { Product, Shop } from '../../shop';
import { findProducts, listItem, marked, type ProductQuery } from '../catalogue';
import { channelNames } from '../seed/products';

const TIPS = 10;

const winesOf = (products: Product[]) => [...new Set(products.flatMap(({ wine }) => wine ?? []))];

/** Bottles of a wine in all orders. */
const soldBottles = (shop: Shop, guid: string) =>
  shop.members
    .flatMap(({ orders }) => orders.flatMap(({ lines }) => lines))
    .filter(({ productId }) => shop.product(productId)?.wine?.guid === guid)
    .reduce((sum, { quantity, spec }) => sum + quantity * spec, 0);

export default [
  shopApi<{ channel: number; top: number }>(
    '/Product/GetTopHotSaleWine',
    ({ body, shop }): { List: string[] } => ({
      List: winesOf(findProducts(shop.products, { Type: body.channel }))
        .map(({ guid, name, score }) => ({ name, heat: soldBottles(shop, guid) * 100 + score }))
        .sort((a, b) => b.heat - a.heat)
        .slice(0, body.top)
        .map(({ name }) => name),
    }),
  ),

  shopApi<{ type: number; keyword: string; TopicCategoryId?: ProductQuery['TopicCategoryIds'] }>(
    '/Product/GetTopProductInfoListByKeyWord',
    ({ body: { type, keyword, TopicCategoryId }, shop }): { Data: SearchTip[]; IsEn: boolean } => {
      const found = findProducts(shop.products, {
        Type: type,
        TopicCategoryIds: TopicCategoryId,
        SearchValue: keyword,
      });
      const isHit = (name: string) => marked(name, keyword) !== name;
      // A wine of several vintages can be searched for by its name.
      const names = winesOf(found)
        .filter(({ name, nameEn }) => isHit(name) || isHit(nameEn))
        .filter(wine => found.filter(product => product.wine === wine).length > 1)
        .map(({ name, nameEn }) => ({
          Type: type,
          Name: name,
          NameEn: nameEn,
          HighlighterName: marked(name, keyword),
          HighlighterNameEn: marked(nameEn, keyword),
        }));
      const products = found.map(product => {
        const { HightlighterName = '', HightlighterNameEn = '' } = listItem(product, keyword);
        return {
          ProductId: product.id,
          Type: product.type,
          Name: product.name,
          NameEn: product.nameEn,
          HighlighterName: HightlighterName,
          HighlighterNameEn: HightlighterNameEn,
          TypeStr: channelNames[product.type],
        };
      });
      return {
        Data: [...names, ...products].slice(0, TIPS),
        IsEn: found.some(({ nameEn }) => isHit(nameEn)) && !found.some(({ name }) => isHit(name)),
      };
    },
  ),
];
