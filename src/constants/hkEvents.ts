/** The events of the Hong Kong shop on the app-wide bus. */
export const listener_EventEmitter = {
  setToken: 'listener_EventEmitter_setToken',
  loginStateChanged: 'listener_EventEmitter_loginStateChanged',
  changePWSuccess: 'listener_EventEmitter_changePWSuccess',
  changeUserInfoSuccess: 'listener_EventEmitter_changeUserInfoSuccess',
  userAddressListChanged: 'listener_EventEmitter_userAddressListChanged',
  agreedStateChanged: 'listener_EventEmitter_agreedStateChanged',
  ReloadUserShoppingAccounts: 'listener_EventEmitter_ReloadUserShoppingAccounts',
  ReloadOrderListAndInfo: 'listener_EventEmitter_ReloadOrderListAndInfo',
  ReloadUserInvitationCode: 'listener_EventEmitter_ReloadUserInvitationCode',
  SELECT_COUPONS_IN_ORDER: 'SELECT_COUPONS_IN_ORDER',
} as const;

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** Without a session the stored one is read again. */
    listener_EventEmitter_setToken: [
      session?: { authToken: string; secretKey: string; loginSubject: object },
    ];
    listener_EventEmitter_loginStateChanged: [];
    /** The password login has closed, with or without a login. */
    requstLoginSuccess: [];
    listener_EventEmitter_changePWSuccess: [];
    listener_EventEmitter_changeUserInfoSuccess: [];
    listener_EventEmitter_userAddressListChanged: [];
    listener_EventEmitter_agreedStateChanged: [saleChannel: string | number, isAgreed: boolean];
    listener_EventEmitter_ReloadUserShoppingAccounts: [];
    listener_EventEmitter_ReloadOrderListAndInfo: [change?: { coupon?: object; oldPageGoBack?: boolean }];
    listener_EventEmitter_ReloadUserInvitationCode: [];
    SELECT_COUPONS_IN_ORDER: [linkIds: number[]];
  }
}
