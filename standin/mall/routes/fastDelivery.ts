import type { CartSelectModel, FastDeliveryPrice, FastDeliveryShopModel } from '@/store/fastDelivery/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { refuse, shopApi } from '../../routing';
import type { Shop } from '../../shop';
import { findProducts, listItem, pageOf } from '../catalogue';
import { deliveryFee } from '../checkout';

interface Paging {
  pageIndex: number;
  pageSize: number;
}

/** The delivery range in metres. */
const DELIVERY_RANGE = 15_000;

const shops = [
  {
    id: 12,
    name: '澄醴阁 · 徐汇店',
    address: '上海市徐汇区湖南路 20 号',
    latitude: 31.208,
    longitude: 121.443,
    isOpen: true,
  },
  {
    id: 13,
    name: '澄醴阁 · 外滩店',
    address: '上海市黄浦区四川中路 133 号',
    latitude: 31.236,
    longitude: 121.485,
    isOpen: false,
  },
];

/** A few everyday wines, different in each shop. */
const shelfOf = (shop: Shop, saleChannelId: number) =>
  findProducts(shop.products, { Type: 1 })
    .filter(({ id, price, stock }) => price < 500 && stock > 0 && (id + saleChannelId) % 2 === 0)
    .map(product => listItem(product));

export default [
  shopApi<Paging & { lat: number; lng: number }>(
    '/product/GetFastDeliveryShopList',
    ({ body: { lat, lng, pageIndex, pageSize }, shop }): FastDeliveryShopModel[] => {
      const position = { latitude: Number(lat), longitude: Number(lng) };
      const near = shops
        .map(each => ({ ...each, distance: ExtraUtil.getLocationDistance(position, each) }))
        .filter(({ distance }) => distance < DELIVERY_RANGE)
        .sort((a, b) => a.distance - b.distance);
      return pageOf(near, pageIndex, pageSize).map(({ id, name, address, isOpen, distance }) => ({
        SaleChannelId: id,
        Name: name,
        Address: address,
        Distance: `${(distance / 1000).toFixed(1)}km`,
        DeliveryTime: `${Math.ceil(20 + distance / 300)}分钟`,
        DeliveryName: '云驿快送',
        OnSale: isOpen,
        Products: shelfOf(shop, id).slice(0, 6),
      }));
    },
  ),

  shopApi<Paging & { saleChannelId: number | string }>(
    '/product/GetFastDeliveryShopProducts',
    ({ body: { saleChannelId, pageIndex, pageSize }, shop }) => {
      const { id } = shops.find(each => each.id === Number(saleChannelId)) ?? refuse('店铺不存在');
      return pageOf(shelfOf(shop, id), pageIndex, pageSize);
    },
  ),

  shopApi<{ cartSelectModels: CartSelectModel[] }>(
    '/order/GetAllDiscountPrice',
    ({ body: { cartSelectModels }, shop }): FastDeliveryPrice => {
      const total = cartSelectModels.reduce((sum, { ProductId, Quantity }) => {
        const product = shop.product(ProductId) ?? refuse('商品已下架');
        return sum + Number(listItem(product).Price) * Quantity;
      }, 0);
      return { DiscountModel: { OriginTotalPrice: total, DeliveryFee: deliveryFee(total) } };
    },
  ),
];
