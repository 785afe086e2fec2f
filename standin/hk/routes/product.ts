import type {
  HKCriticReview,
  HKDeliveryRules,
  HKSaleProductLookup,
} from '@/appModules/hkShop/store/product/types';
import { hkPickUpPoint } from '@/config/settings';
import { iconPicture } from '../../pictures/addresses';
import { refuse } from '../../routing';
import { onShelf, scoreOf } from '../catalogue';
import { DOOR_DELIVERY_MINIMUM } from '../orders';
import { detailRecordOf } from '../productRecord';
import { accountOf, bare, type HkRequest, hkApi } from '../routing';
import type { HkProduct } from '../types';

const storageRule = '可免费寄存一年。|期满后每瓶每月收取7港元寄存费，也可用积分支付。';
const doorRule = `仅配送香港地区，订单金额高于${DOOR_DELIVERY_MINIMUM}港元可免费上门配送。|其余订单可选顺丰到付或自提。`;
const pickUpRule = `自提点：${hkPickUpPoint.address}。|工作日 09:00-12:00，14:00-18:00。`;
const ageRule = '根据香港法律，不得在业务过程中向未成年人售卖或供应令人醺醉的酒类。';

const deliveryTexts: Record<string, string[]> = {
  SPOT: [doorRule, '付款后两个工作日内，客服会来电约定送货时间。', pickUpRule, storageRule],
  OVERSEA: ['下单后10-15天由波尔多空运到港。', doorRule, pickUpRule, storageRule],
  FUTURE: ['期酒装瓶后到港，届时以短信和邮件通知。', doorRule, storageRule],
};

const buyRules: Record<string, string[]> = {
  SPOT: [
    ageRule,
    '价格以港元结算，不含运往香港以外地区的税费。',
    '签收时请当面验货。|如有破损，请在24小时内联系客服。',
  ],
  OVERSEA: [
    ageRule,
    '直购酒款按整箱或起购数量销售，价格已含到港运费与保险。',
    '订单付款后即向酒商订货，不能取消。|拼购7天内未成功，全额退款。',
  ],
  FUTURE: [
    ageRule,
    '期酒价格已含到港运费与保险，须一次付清。',
    '期酒订单付款后不能取消。|购买凭证发送至您的邮箱，发票随货寄出。',
  ],
};

const deliveryRules: HKDeliveryRules = {
  je: DOOR_DELIVERY_MINIMUM,
  ztDesc: '请提前一个工作日预约，凭订单号与手机号提货。',
  psxz: [doorRule, pickUpRule],
  bz: [
    '离岛及部分新界地区不设上门配送，详见^偏远地区^。',
    '八号或以上风球、黑色暴雨警告生效期间暂停配送与自提。',
  ],
  popTip: false,
  tipTitle: '温馨提示',
  tips: '公众假期期间配送顺延。',
};

const reviewsOf = (product: HkProduct): HKCriticReview[] => {
  const score = scoreOf(product);
  const reviews = [
    ['酒志 Wine Journal', '果味纯净而集中，单宁细密，余味悠长，值得陈放二十年。'],
    ['波尔多评论 Bordeaux Review', '桶边样酒已显出很好的平衡，酸度清新，是这个年份的佼佼者。'],
  ];
  return reviews.map(([ratingAgencyName, description], index) => ({
    id: product.id * 10 + index,
    ratingAgency: { ratingAgencyName, ratingAgencyIconUrl: iconPicture('medal-outline', '#c78722') },
    score: index ? `${score - 2}-${score}` : String(score),
    description,
    scoreDate: `${product.source.year + 1}-04-${18 + index}`,
  }));
};

const textsOf = (texts: Record<string, string[]>) => (request: HkRequest) =>
  texts[request.query.saleProductType ?? ''] ?? refuse('渠道不存在');

export default [
  hkApi('POST', '/saleproduct/getSaleProductById/:id', request =>
    detailRecordOf(request.hk, request.hk.product(request.params.id), accountOf(request)),
  ),
  hkApi(
    'POST',
    '/saleproduct/getSaleProductBy/:productId/:channel',
    ({ hk, params }): HKSaleProductLookup => {
      const { id, productName, productNameEn, price, productType } =
        onShelf(hk, params.channel).find(({ source }) => source.id === Number(params.productId)) ??
        refuse('该酒款不单独销售');
      return { status: 'success', data: { id, product: { productName, productNameEn, price, productType } } };
    },
    { bare: message => ({ status: 'fail', message }) },
  ),
  hkApi(
    'POST',
    '/futureproduct/futureRatingAgency/:id',
    ({ hk, params }) => {
      const product = hk.product(params.id);
      return product.source.wine ? reviewsOf(product) : [];
    },
    bare,
  ),
  hkApi('GET', '/SaleProductMoblie/getSaleProductDelivery', textsOf(deliveryTexts)),
  hkApi('GET', '/SaleProductMoblie/getBuyRules', textsOf(buyRules)),
  hkApi('GET', '/SaleProductMoblie/getDeliveryRule', () => deliveryRules),
];
