import { hostName } from '@/config/hosts';
import { reach } from '../backend';

const shop = `https://${hostName('appWeb')}`;

const fixed = (name: string, data: string, type = 'QR_CODE') => ({
  name,
  read: async () => ({ data, type }),
});

/** One code of each kind that the scanners know. */
export const sampleCodes = [
  fixed('商品（类型）', `${shop}/xproduct/1001?cid=Poster`),
  fixed('商品（编号）', `${shop}/1003`),
  fixed('商品（酒款与年份）', `${shop}/50b083c5-ea14-6f2c-8f26-017daa18c6a5/2016`),
  fixed('电脑端登录', `${shop}/activity/downloadapp?tltoken=computer`),
  fixed('小程序商城链接', `https://${hostName('miniMall')}/xproduct/1001`),
  fixed('网页码', `marvessan:web|${shop}/xieyi/UseAgreement.html`),
  fixed('本站网页', `${shop}/xieyi/v2/privacy-policy.html`),
  fixed('外部链接', 'https://example.org/'),
  fixed('未绑定的酒柜', 'A0B1C2D3E421'),
  fixed('他人的酒柜', 'A0B1C2D3E422'),
  {
    name: '酒柜屏幕上的码',
    // It holds the time and expires, so the cabinet makes a new one.
    async read() {
      const url = `https://${hostName('cabinetApi')}/device/screenCode?cabinetCode=A0B1C2D3E407`;
      const { text } = await (await fetch(reach(url))).json();
      return { data: String(text), type: 'QR_CODE' };
    },
  },
  fixed('智能标签', 'AB12CD34EF56GH', 'CODE_128'),
  fixed('无法识别的码', '你好'),
];
