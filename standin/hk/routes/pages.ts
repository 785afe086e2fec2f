import { hkPickUpPoint, serviceHotline } from '@/config/settings';
import { page } from '../../routing';
import { html, type Markup } from '../../web/html';
import { header } from '../../web/parts';

const article = (
  path: string,
  title: string,
  sections: [heading: string, text: string][],
  /** For a page above which the app shows none. */
  bar?: Markup,
) =>
  page('hkWeb', path, () => ({
    title,
    body: html`${bar}<article class="article">
  <h1>${title}</h1>
  ${sections.map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`)}
</article>`,
  }));

export default [
  article('/staticfile/register/protocol/protocol_zh_cn.html', '澄醴阁香港商城用户注册协议', [
    ['注册资格', '您须年满十八周岁。根据香港法律，不得在业务过程中向未成年人售卖或供应令人醺醉的酒类。'],
    ['账户', '请妥善保管账号与密码。通过您的账户作出的订购，视为您本人的行为。'],
    ['订单与交付', '商品以港元结算，仅在香港境内交付。未在24小时内付款的订单将自动关闭。'],
    ['个人资料', '您的资料仅用于处理订单、配送与售后服务。'],
  ]),
  article('/agreement/depositAgreement.html', '澄醴阁香港商城售后保管服务协议', [
    ['保管条件', '酒款存放于香港恒温恒湿酒库，保管期间由我们投保。'],
    ['费用', '自入库起一年内免费。期满后每瓶每月收取7港元，提货时以现金或积分支付。'],
    ['提货', '您可随时分批提货，选择自提、顺丰配送或上门配送。'],
  ]),
  article('/account/u-contact.html', '联系我们', [
    ['客服热线', `${serviceHotline}（每天 9:00 至 21:00）`],
    ['自提点', `${hkPickUpPoint.address}，工作日 09:00-12:00，14:00-18:00`],
  ]),
  article(
    '/feedBackActivite',
    '老客户回馈',
    [
      ['回馈金', '我们按您过去一年的消费发放回馈金，余额可在个人中心查看。'],
      ['如何使用', '下单时自动抵扣应付金额的2%，用完为止；取消订单后退回。'],
    ],
    header('老客户回馈'),
  ),
];
