import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

export default {
  HKIndexTabContain: { params: { initialRouteName: 'HKUserIndex' } },
  Login: { who: 'guest' },
  SmsLogin: { who: 'guest' },
  Register: { who: 'guest' },
  UsageAgreement: { who: 'guest' },
  RegisteWithCheckPhoneNum: { who: 'guest' },
  LookForPassword: { who: 'guest' },
  LookForPWToChangePW: { who: 'guest' },
  SetPage: { who: 'member' },
  ChangeEMail: { who: 'member' },
  ChangePWByOldPW: { who: 'member' },
  AddressManageList: { who: 'member' },
  AddressAddOrEdit: { who: 'member' },
  InvitationCodePage: { who: 'member' },
  VipRankPage: { who: 'member' },
  CouponPage: { who: 'member' },
  AvailableCouponsPage: { who: 'member' },
  PromotionProductsPage: { who: 'member' },
  WineCashPage: { who: 'member' },
} satisfies Scenes<HKParams>;
