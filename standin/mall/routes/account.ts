import { UrlUtil } from '@/config/UrlUtil';
import type { AccountData, AccountReply, MemberCentreData, MemberCounts } from '@/store/accountIndex/records';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { CouponGuideModal } from '@/store/popup/records';
import { bannerPicture, bottlePicture } from '../../pictures/addresses';
import { memberApi, refuse, shopApi } from '../../routing';
import { ownOrder, receiveOrder } from '../checkout';
import { birthdayCoupons } from '../seed/coupons';
import { gradeOf, ladderOf, levelOf, rightsOf } from '../seed/grades';
import type { Member, OrderState } from '../seed/members';
import { channelNames } from '../seed/products';

const countsOf = ({ orders, coupons }: Member): MemberCounts => {
  const ordersIn = (state: OrderState) => orders.filter(order => order.state === state).length;
  const useable = coupons.filter(({ state }) => state === 'useable');
  const ofPlus = useable.filter(({ Category }) => Category === 4);
  return {
    NotPayOrderCount: ordersIn('REQUIRE_PAYING'),
    PaidOrderCount: ordersIn('DELIVERING_GOODS'),
    ShippedOrderCount: ordersIn('RECEIVING_GOODS'),
    PaidNotCompletedOrderCount: ordersIn('PAYING'),
    // Nothing in this shop gives cards or codes away yet.
    GiftCardNum: 0,
    BuyCodeCount: 0,
    CouponCount: useable.length - ofPlus.length,
    PlusCouponCount: ofPlus.length,
  };
};

const onTheirWay = ({ orders }: Member) =>
  orders.flatMap(({ id, no, state, lines, tracking }) =>
    state === 'RECEIVING_GOODS' && tracking
      ? {
          OrderId: id,
          No: no,
          Type: 1,
          FirstProductPictureUrl: bottlePicture(lines[0]!.productId),
          LatestWuliuStatus: tracking.Status[0]!.status,
        }
      : [],
  );

const birthdayGuide: CouponGuideModal = {
  modalType: 'UnBirthdayGuide',
  modalUrl: `${UrlUtil.getAppBaseUrl()}/account/info`,
  CouponList: birthdayCoupons.map(({ shop, HighDiscount }) => ({
    CouponCategoryName: `${channelNames[shop]}${HighDiscount}折券`,
    Description: '1张',
  })),
};

const accountOf = (member: Member): AccountData => ({
  ...countsOf(member),
  UserInfo: {
    AccountId: member.AccountId,
    UserName: member.UserName,
    NickName: member.NickName,
    GradeName: gradeOf(member).name,
    GradeNameCanClick: true,
    AvatavrPictureUrl: '',
    ShopAccountCode: `M${member.AccountId}`,
  },
  IsVip: levelOf(member) > 0,
  IsPlusUser: member.isPlus,
  IsShowPlusTag: member.isPlus,
  IsCompany: member.isCompany,
  IsWineCabinetUser: member.hasCabinet,
  SysMsgNum: member.messages.filter(({ IsRead }) => !IsRead).length,
  AccountWineCoupon: member.wineCoupon,
  OrderWuliuInfo: onTheirWay(member),
  IsFillInBirthday: member.birthday !== null,
  UnBirthdayGuide: member.birthday ? null : birthdayGuide,
  UserGradeModel: ladderOf(member),
  jifenAdModel: {
    content: `可用积分 <b>${member.points}</b>`,
    url: `${UrlUtil.getAppBaseUrl()}/account/jifen`,
    showNavBar: true,
  },
});

const adverts: AdvertItem[] = [
  {
    PictureUrl: bannerPicture(1080, 376, {
      eyebrow: 'Plus会员',
      title: '每瓶省一点，每年多喝两箱',
      button: '立即开通',
      theme: 'night',
    }),
    LinkURL: '/order/PlusCashier?formShowPage=true',
    Title: 'Plus会员',
  },
  {
    PictureUrl: bannerPicture(1080, 376, {
      eyebrow: '会员推荐',
      title: '请朋友喝第一杯',
      text: '把喜欢的酒介绍给朋友',
      theme: 'gold',
    }),
    LinkURL: '/account/MyInvitation',
    Title: '我的分享',
  },
];

export default [
  memberApi(
    '/Account/GetAccountIndex',
    ({ member }): AccountReply => ({
      ResultState: true,
      ResultCode: 200,
      ResultMessage: '',
      ResultData: accountOf(member),
      EnableCheckHotUpdateFlag: '1',
      HKShopSiteIP: '',
    }),
    { bare: true },
  ),
  memberApi(
    '/Account/GetAccountGradeRights',
    ({ member }): Partial<MemberCentreData> => ({
      gradeRights: rightsOf(member),
      bfGradeRights: null,
    }),
  ),
  shopApi('/Common/GetAccountIndexAd', (): Partial<MemberCentreData> => ({ btmResult: adverts })),

  memberApi<{ no: string }>(
    '/Account/GetWuliuInfo',
    ({ body, member }) => member.orders.find(({ no }) => no === body.no)?.tracking ?? refuse('暂无物流信息'),
  ),
  memberApi<{ Id: number | string }>('/Account/ConfirmGoods', ({ body, member, shop }) =>
    receiveOrder(shop, member, ownOrder(member, body.Id)),
  ),
];
