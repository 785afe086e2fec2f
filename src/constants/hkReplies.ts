export const requstCode = {
  success: 10001,
  fail: 10002,
  /** The last two never come from the server: a request has started, or ended without a usable reply. */
  loading: 100001,
  netError: 100002,
} as const;

export const requstFailToastString = {
  requstNetError: '网络请求出错,请重试',
  noLogin: '尚未登录',
  phoneNumberIsRegisted: '该手机号已被注册',
  /** The server's message for a rejected token. */
  apiNoLoginMessage: '无效的认证信息',
} as const;

export const responseStatus = { invalidToken: 401 } as const;
