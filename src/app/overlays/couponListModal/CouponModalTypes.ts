/** What a coupon overlay shows; servers name the guides by these values. */
export const CouponModalTypes = {
  Common: 'common',
  Register: 'register',
  UnRegisterGuide: 'UnRegisterGuide',
  UnBirthdayGuide: 'UnBirthdayGuide',
  UnPlusFeeGuide: 'UnPlusFeeGuide',
  AdvertImg: 'AdvertImg',
  PersonalRecommendProduct: 'PersonalRecommendProduct',
} as const;
