import type { RootParams } from '@/navigation/rootParams';
import { SHOP } from '../../scenes/samples';
import { MEMBER, PASSWORD, type Scenes } from '../../scenes/scene';

export default {
  Login: [
    { who: 'guest' },
    {
      name: 'submitted',
      who: 'guest',
      requests: /Login|AccountIndex|hkshop/i,
      steps: [
        { tap: '我已阅读并同意' },
        { fill: '账号', text: MEMBER },
        { fill: '密码', text: PASSWORD },
        { tap: '登 录' },
      ],
      endsOn: 'AppMainTabContainer',
    },
  ],
  SmsLogin: { who: 'guest', steps: [{ fill: '手机号', text: MEMBER }, { tap: '获取验证码' }] },
  OneKeyLogin: { who: 'guest', endsOn: 'SmsLogin' },
  ScanningLogin: {
    who: 'member',
    before: [{ answer: 'permission', value: 'granted' }, { push: 'ScanningPage' }],
    via: [{ scan: `${SHOP}/activity/downloadapp?tltoken=computer` }],
    leaveBy: '确定',
  },
} satisfies Scenes<RootParams>;
