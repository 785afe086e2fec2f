/** The events of the Hong Kong shop on the app-wide bus. */
export const listener_EventEmitter = {
  /** Carries the new session, or nothing: then the stored one is read again. */
  setToken: 'listener_EventEmitter_setToken',
  loginStateChanged: 'listener_EventEmitter_loginStateChanged',
  changePWSuccess: 'listener_EventEmitter_changePWSuccess',
  changeUserInfoSuccess: 'listener_EventEmitter_changeUserInfoSuccess',
  userAddressListChanged: 'listener_EventEmitter_userAddressListChanged',
  /** Carries two arguments: the cart's sale channel and whether its terms are agreed to. */
  agreedStateChanged: 'listener_EventEmitter_agreedStateChanged',
  ReloadUserShoppingAccounts: 'listener_EventEmitter_ReloadUserShoppingAccounts',
  /** Carries { coupon }, { oldPageGoBack: true } or nothing. */
  ReloadOrderListAndInfo: 'listener_EventEmitter_ReloadOrderListAndInfo',
  ReloadUserInvitationCode: 'listener_EventEmitter_ReloadUserInvitationCode',
  /** Carries the list of chosen coupons. */
  SELECT_COUPONS_IN_ORDER: 'SELECT_COUPONS_IN_ORDER',
} as const;
