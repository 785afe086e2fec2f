import { osIsIos } from '../os';
import { type Choice, showBox } from './box';
import { h } from './dom';
import { type Ability, SILENCE } from './phone.types';
import { sampleOptions } from './sampleLabels';

const LATE_MS = 6000;

/** Lets the user pick the outcome of a call. */
export const promptUser = async (
  ability: Ability,
  detail: string,
): Promise<{ value: unknown; delayMs: number }> => {
  const { title, answers } = prompts[ability];
  const late = h('input', { type: 'checkbox' });
  const value = await showBox<unknown>({
    title,
    text: detail,
    choices: [...answers.map(([label, value]) => ({ label, value })), silent],
    extra: h('label', {}, late, `${LATE_MS / 1000} 秒后才答复`),
  });
  return { value, delayMs: late.checked ? LATE_MS : 0 };
};

const silent: Choice<unknown> = { label: '一直不答复', value: SILENCE };

const gzunPay: [string, unknown][] = [
  ['支付成功', '0000'],
  ['取消支付', '1000'],
  ['其他结果（2001）', '2001'],
  ['调起失败', { fails: '网络异常' }],
];

const prompts: Record<Ability, { title: string; answers: [label: string, value: unknown][] }> = {
  permission: {
    title: '“澄醴阁”想使用以下权限',
    answers: [
      ['允许', 'granted'],
      ['拒绝', 'denied'],
      ['拒绝且不再询问', 'never'],
    ],
  },
  photoLibrary: {
    title: '相册',
    answers: [
      ['从本机选择图片', 'file'],
      ...sampleOptions,
      ['取消', 'cancel'],
      ['读取失败', { fails: '无法读取相册' }],
    ],
  },
  cabinetWifi: {
    title: '酒柜正在连接无线网络',
    answers: [
      ['连接成功（0）', 0],
      ['密码错误（1）', 1],
      ['CCID错误（2）', 2],
      ['未找到网络（3）', 3],
      ['未知结果（4）', 4],
      ['参数错误（5）', 5],
    ],
  },
  weChatPay: {
    title: '微信支付',
    answers: [
      ['支付成功', 'paid'],
      ['取消支付', { fails: { code: -2, message: '用户取消' } }],
      ['支付失败', { fails: { code: -1, message: '支付失败' } }],
      ['调起失败', { fails: '签名错误' }],
    ],
  },
  weChatMiniProgram: {
    title: '微信小程序',
    answers: [
      ['打开', 'launched'],
      ['取消', { fails: { code: -2, message: '用户取消' } }],
      ['打开失败', { fails: { code: -3, message: '发送失败' } }],
    ],
  },
  alipay: {
    title: '支付宝',
    answers: [
      ['支付成功（9000）', '9000'],
      ['处理中（8000）', '8000'],
      ['取消支付（6001）', '6001'],
      ['支付失败（4000）', '4000'],
      ['重复请求（5000）', '5000'],
      ['网络出错（6002）', '6002'],
      ['结果未知（6004）', '6004'],
      ['调起失败', { fails: { message: '未安装支付宝' } }],
    ],
  },
  alipayGZUNPay: { title: '支付宝（聚合支付）', answers: gzunPay },
  unionPay: {
    title: '云闪付',
    answers: [
      ['支付成功', 'success'],
      ['取消支付', 'cancel'],
      ['支付失败', 'fail'],
      ['调起失败', { fails: '参数错误' }],
    ],
  },
  unionPayGZUNPay: { title: '云闪付（聚合支付）', answers: gzunPay },
  share: {
    title: '分享',
    answers: [
      ['分享成功', 'success'],
      ['取消分享', 'cancel'],
      ['分享失败', 'fail'],
    ],
  },
  oneKeyLogin: {
    title: '本机号码一键登录',
    answers: [
      [
        '一键登录',
        {
          type: 'one_key_login',
          result: true,
          data: osIsIos ? { token: 'carrier-13800138000' } : 'carrier-13800138000',
        },
      ],
      ['其他方式登录', { type: 'itemClick', code: '700001' }],
      ['关闭', { type: 'itemClick', code: '700000' }],
      ['取号失败', { type: 'one_key_login', result: false, code: '600002' }],
      ['登录页打不开', { fails: '拉起授权页失败' }],
    ],
  },
};
