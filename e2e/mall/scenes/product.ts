import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

const product = (productId: number, productType = 1) => ({ productId, productType });

export default {
  ProductInfo: [
    { name: 'promotion', params: product(2003), steps: [{ scroll: 1 }] },
    { name: 'packs', who: 'member', params: product(2001), steps: [{ tap: '加入购物车' }] },
    { name: 'plus', who: '13800138001', params: product(2002) },
    { name: 'futures', params: product(2004, 3), steps: [{ tap: '期酒报告' }] },
    { name: 'points', params: product(2006) },
    { name: 'bundle', params: product(2008), steps: [{ scroll: 1 }] },
    { name: 'grades', params: product(2011), steps: [{ tap: '评分获奖' }] },
    { name: 'winery', params: product(2005, 4), steps: [{ tab: '酒庄' }, { tap: '产区详情' }] },
    {
      name: 'fast delivery',
      params: {
        ...product(2003),
        urlQueryParams: 'fromCode=Jifengpei',
        fastDeliveryShop: {
          saleChannelId: 13,
          cartProductSumNum: 1,
          cartProductSumPrice: 388,
          cartProductDeliveryPrice: 0,
          productList: [
            {
              Id: 2003,
              Type: 1,
              Name: '2018年拉布西埃酒庄红葡萄酒',
              Price: 388,
              StockQuantity: 9,
              inputNumValue: 1,
            },
          ],
        },
      },
    },
  ],
} satisfies Scenes<RootParams>;
