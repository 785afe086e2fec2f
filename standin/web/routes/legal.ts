import { serviceHotline } from '@/config/settings';
import { page, service } from '../../routing';
import { html, type Markup } from '../html';
import { commandButton, type Outcome } from '../parts';

interface LegalText {
  title: string;
  sections: [heading: string, ...paragraphs: string[]][];
  /** Changes the setting that the text explains. The app sends its state as `isEnable`. */
  control?: (isEnabled: boolean) => Markup;
}

const permissionButton = (type: string) => (isEnabled: boolean) =>
  commandButton(
    isEnabled ? '已允许，前往系统设置修改' : '同意并开启',
    { command: 'requestPermission', payload: { type } },
    'wide strong',
  );

const recommendationButton = (isEnabled: boolean) =>
  html`<form class="grow" method="post" action="/xieyi/v2/recommend"><button class="wide strong" style="width:100%" name="isEnable" value="${String(!isEnabled)}">${isEnabled ? '关闭' : '开启'}个性化推荐</button></form>`;

const contact: LegalText['sections'][number] = [
  '联系我们',
  `对本文有任何疑问、意见或投诉，可在 APP 内"会员中心—联系我们"找到客服，或致电 ${serviceHotline}。我们会在十五个工作日内答复。`,
];

const texts: Record<string, LegalText> = {
  'privacy-policy': {
    title: '隐私政策',
    sections: [
      [
        '我们收集什么',
        '注册与登录时，我们收集您的手机号码；下单时，收集收货人、电话与地址；您使用拍照查酒时，收集您主动拍摄或选择的酒标照片。',
        '为保障账户安全与统计访问，我们还会记录设备型号、系统版本与应用内的点击。没有您的同意，我们不读取通讯录、短信与位置。',
      ],
      [
        '我们怎样使用',
        '信息只用于完成订单、配送、售后、识别酒标，以及在您允许时为您推荐酒款。我们不出售您的个人信息。',
      ],
      [
        '保存与保护',
        '信息保存在中国境内的服务器上，登录凭证加密存放。订单依法至少保存三年，其余信息在您注销账户后删除或匿名化。',
      ],
      ['您的权利', '您可以在"设置"中查看、更正、导出和删除个人信息，撤回授权，或注销账户。'],
      contact,
    ],
  },
  'personal-information-protection': {
    title: '个人信息保护说明',
    sections: [
      ['最少够用', '每项功能只收集它不可缺少的信息；拒绝授权某一权限，不影响您使用其他功能。'],
      [
        '信息清单',
        '手机号码：登录与订单通知。收货信息：配送。酒标照片：识别酒款，识别后保留在您的识别记录中，您可随时删除。',
      ],
      [
        '安全措施',
        '传输全程加密，员工按岗位最小授权访问，并留存操作记录。若发生信息泄露，我们会在七十二小时内告知您。',
      ],
      contact,
    ],
  },
  'privacy-recommend': {
    title: '个性化推荐说明',
    control: recommendationButton,
    sections: [
      [
        '推荐从何而来',
        '我们根据您浏览、收藏与购买过的酒款，推算您可能喜欢的产区、葡萄品种与价位，不使用您的身份信息。',
      ],
      [
        '怎样关闭',
        '在"设置—隐私设置"中关闭"个性化推荐"后，您看到的将是面向所有会员的同一份推荐，浏览足迹也不再用于推荐。',
      ],
      contact,
    ],
  },
  'third-party-sharing': {
    title: '第三方信息共享清单',
    sections: [
      ['配送', '承运方获得收件人姓名、电话与地址，仅用于送达您的包裹。'],
      ['支付', '支付机构获得订单编号与金额。您的银行卡信息由支付机构直接处理，我们无法看到。'],
      ['推送与统计', '推送服务商获得设备标识，用于送达物流与账户通知；您可以在系统设置中关闭通知。'],
      contact,
    ],
  },
  'protection-minors': {
    title: '未成年人保护说明',
    sections: [
      ['不向未成年人售酒', '本商城只向年满十八周岁的人士提供服务。配送人员有权在交付时核实收件人的年龄。'],
      ['监护人', '若您发现未成年人注册了账户，请联系我们，我们会在核实后删除账户及相关信息。'],
      contact,
    ],
  },
  'privacy-carmera': {
    title: '相机权限使用说明',
    control: permissionButton('CAMERA'),
    sections: [
      ['何时使用', '仅在您打开拍照查酒、扫一扫或为售后拍摄凭证时使用相机，页面关闭即停止。'],
      ['照片去向', '酒标照片上传用于识别；扫码画面只在手机上处理，不会上传。'],
      contact,
    ],
  },
  'privacy-photo': {
    title: '相册权限使用说明',
    control: permissionButton('Album'),
    sections: [
      ['何时使用', '仅在您从相册选择酒标、头像或售后凭证，以及保存分享图片时使用。'],
      ['读取范围', '我们只读取您亲手选中的照片，不会扫描整个相册。'],
      contact,
    ],
  },
};

const userAgreement: LegalText = {
  title: '澄醴阁用户注册协议',
  sections: [
    ['账户', '您以手机号码注册，并保证所填信息真实。一个手机号码对应一个账户，账户只供您本人使用。'],
    [
      '年龄',
      '本商城只向年满十八周岁的人士提供酒类商品。注册即表示您已年满十八周岁。',
      '配送人员有权在交付时核实收件人的年龄。',
    ],
    ['安全', '请妥善保管密码与短信验证码，不要告诉他人。发现账户被他人使用时，请立即联系我们冻结账户。'],
    ['注销', '您可以随时在"设置—账号与安全"中注销账户。未完成的订单、积分与优惠券将一并失效。'],
    contact,
  ],
};

const legalPage = (path: string, { title, sections, control }: LegalText) =>
  page('appWeb', path, ({ query }) => ({
    title,
    body: html`<article class="article">
  <h1>${title}</h1>
  <small>澄醴阁 · 2026 年 3 月 1 日起生效</small>
  ${sections.map(([heading, ...paragraphs]) => html`<h2>${heading}</h2>${paragraphs.map(text => html`<p>${text}</p>`)}`)}
</article>
${control && query['isEnable'] && html`<div class="bottom-bar">${control(query['isEnable'] === 'true')}</div>`}`,
  }));

export default [
  ...Object.entries(texts).map(([name, text]) => legalPage(`/xieyi/v2/${name}.html`, text)),
  legalPage('/xieyi/UseAgreement.html', userAgreement),
  // Guests may change it too: the app keeps the setting.
  service<{ isEnable: string }>(
    'appWeb',
    'POST',
    '/xieyi/v2/recommend',
    ({ body: { isEnable } }): Outcome => ({
      commands: [{ command: 'setPerRecommendIsEnable', payload: { isEnable } }, { command: 'closePage' }],
      leaves: true,
    }),
  ),
];
