import type { HKParams } from '@/appModules/hkShop/hkParams';
import { MEMBER, type Scenes } from '../../scenes/scene';

const memberTab = { initialRouteName: 'HKUserIndex' } as const;
const address = {
  id: 1,
  accountName: '陈嘉明',
  mobilePhone: '61234567',
  postalAddress: '香港特别行政区尖沙咀广东道1号',
};

const codesWithoutType = {
  blank: 'A code of no known type has no ticket.',
  cases: /null values|object\[\]\.type null/,
};

export default {
  HKIndexTabContain: [
    { params: memberTab },
    { name: 'plus', who: '13800138001', params: memberTab, steps: [{ scroll: 1 }] },
  ],
  Login: { who: 'guest' },
  SmsLogin: { who: 'guest', steps: [{ fill: '手机号', text: MEMBER }, { tap: '获取验证码' }] },
  Register: { who: 'guest' },
  UsageAgreement: { who: 'guest' },
  RegisteWithCheckPhoneNum: {
    who: 'guest',
    params: { phoneNumber: '69876543', isChinaMainland: false, registerSmsSign: 'expired' },
  },
  LookForPassword: { who: 'guest' },
  LookForPWToChangePW: { who: 'guest', params: { phoneNumber: MEMBER, modifyPasswordSign: 'expired' } },
  SetPage: { who: 'member' },
  ChangeEMail: { who: 'member' },
  ChangePWByOldPW: { who: 'member' },
  AddressManageList: [{ who: 'member' }, { name: 'empty', who: '13800138002' }],
  AddressAddOrEdit: { who: 'member', params: { address } },
  InvitationCodePage: [
    { who: 'member', allow: codesWithoutType },
    { name: 'wines', who: 'member', allow: codesWithoutType, steps: [{ tap: '邀请码 : 20235678' }] },
  ],
  VipRankPage: [{ who: '13800138001' }, { name: 'top rank', who: '13800138002' }],
  CouponPage: [
    { who: 'member' },
    { name: 'used', who: 'member', steps: [{ tap: '已使用' }] },
    { name: 'gift', who: 'member', steps: [{ tap: '转赠好友' }] },
  ],
  AvailableCouponsPage: { who: 'member', steps: [{ tap: '点击刷新，获取数据' }, { tap: '点击领取' }] },
  PromotionProductsPage: { who: 'member', params: { couponId: 4, couponName: '指定酒款立减券' } },
  WineCashPage: [{ who: 'member' }, { name: 'empty', who: '13800138002' }],
} satisfies Scenes<HKParams>;
