import type { LoginSecrets } from '@/store/api/records';
import { refuse, shopApi } from '../routing';

export default [
  shopApi<{ userName: string; password: string }>(
    '/Account/AppApiLogin',
    ({ body, shop }): LoginSecrets => {
      const member = shop.member(body.userName);
      if (!member?.password || member.password !== body.password) return refuse('用户名或密码错误');
      return shop.signIn(member);
    },
    { signed: ({ userName, password }) => userName + password },
  ),
];
