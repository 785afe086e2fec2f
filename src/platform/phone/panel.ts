import { hostName } from '@/config/hosts';
import type { LaunchOptions } from '../host/types';
import { osIsIos } from '../os';
import { permissionSelects, row, select, settingSelect } from './controls';
import { addStyle, h } from './dom';
import { onPhone, phone, phoneSetting } from './phone';
import type { OfferedBundle, PhoneEvents, Shortcut } from './phone.types';
import { sampleCodes } from './sampleCodes';
import { sampleOptions } from './sampleLabels';

const shopHost = hostName('appWeb');

/** The panel beside the phone, which sends events and changes settings by hand. */
export const showPanel = () => {
  const permissions = rows(permissionSelects());
  onPhone('settingChange', () => permissions.replaceChildren(...permissionSelects()));
  document.documentElement.append(
    h(
      'aside',
      { className: 'phone phone-panel', ariaLabel: '模拟手机' },
      h(
        'header',
        {},
        h('h1', {}, '模拟手机'),
        system('Android', !osIsIos),
        system('iOS', osIsIos),
        button('返回', () => phone.send('back')),
        button('重启', () => location.reload()),
      ),
      group('推送', ...push()),
      group('链接', ...link()),
      group('桌面快捷方式', ...shortcut()),
      group('扫码', ...scan()),
      group('拍照', lens()),
      group('蓝牙酒柜', ...cabinet()),
      group('权限', permissions),
      group('状态', rows(states())),
      group('已安装版本', ...version()),
      group('资源包更新', ...bundle()),
    ),
  );
};

const button = (text: string, onclick: () => void) => h('button', { onclick }, text);

const field = (placeholder: string, value = '') => h('input', { placeholder, value, ariaLabel: placeholder });

const group = (title: string, ...content: HTMLElement[]) => h('section', {}, h('h2', {}, title), ...content);

const rows = (content: HTMLElement[]) => h('div', { className: 'phone-rows' }, ...content);

const line = (...content: HTMLElement[]) => h('div', { className: 'phone-line' }, ...content);

const system = (name: string, chosen: boolean) =>
  h(
    'button',
    {
      ariaPressed: String(chosen),
      onclick: () => {
        const address = new URL(location.href);
        address.searchParams.set('os', name.toLowerCase());
        location.assign(address);
      },
    },
    name,
  );

const startWith = (options: LaunchOptions) => {
  phone.set('launch', options);
  location.reload();
};

const push = () => {
  const title = field('标题', '新酒到店');
  const text = field('正文', '2015年玛歌酒庄红葡萄酒');
  const target = field('页面名或链接', 'ProductInfo');
  const params = field('页面参数（JSON）', '{"productId":1008,"productType":1}');
  const payload = (): Pick<LaunchOptions, 'page' | 'params' | 'uri'> =>
    target.value.includes(':')
      ? { uri: target.value }
      : { ...(target.value && { page: target.value }), ...(params.value && { params: params.value }) };
  const message = (): PhoneEvents['push'] => ({ title: title.value, text: text.value, ...payload() });
  return [
    line(title, text),
    line(target, params),
    line(
      button('收到', () => phone.send('push', message())),
      button('点开通知', () => phone.send('push', { ...message(), opened: true })),
      button('由它启动', () =>
        startWith(osIsIos ? { UIApplicationLaunchOptionsRemoteNotificationKey: payload() } : payload()),
      ),
    ),
  ];
};

const link = () => {
  const address = field('链接', `marvessan://${shopHost}/search/3`);
  return [
    line(address),
    line(
      button('打开', () => phone.send('link', address.value)),
      button('由它启动', () => startWith(osIsIos ? { URLKey: address.value } : { uri: address.value })),
    ),
  ];
};

const shortcut = () => {
  let chosen: Shortcut = 'DiscernWine';
  const choice = select<Shortcut>(
    [
      ['拍照查酒', 'DiscernWine'],
      ['红酒知识', 'WineKnowledge'],
      ['会员商城', 'MemberShop'],
      ['跨境商城', 'OverseaShop'],
    ],
    chosen,
    value => (chosen = value),
  );
  return [
    line(
      choice,
      button('打开', () => phone.send('shortcut', chosen)),
      button('由它启动', () => startWith(osIsIos ? iosShortcut(chosen) : androidShortcuts[chosen])),
    ),
  ];
};

const iosShortcut = (shortcut: Shortcut): LaunchOptions => ({
  UIApplicationLaunchOptionsShortcutItemKey: `com.marvessan.marvessan.${shortcut}`,
});

const androidShortcuts: Record<Shortcut, LaunchOptions> = {
  DiscernWine: { page: 'DiscernWineHome' },
  WineKnowledge: { page: 'WineKnowledgeHome' },
  MemberShop: { page: 'MemberShopTabContainer', params: { initialRouteName: 'MemberShopIndex' } },
  OverseaShop: { page: 'MemberShopTabContainer', params: { initialRouteName: 'OverseaShopInex' } },
};

const scan = () => {
  const data = field('码的内容', `https://${shopHost}/xproduct/1001`);
  let type = 'QR_CODE';
  let sample = sampleCodes[0]!;
  const kinds = ['QR_CODE', 'CODE_128', 'EAN_13'].map((kind): [string, string] => [kind, kind]);
  return [
    line(data),
    line(
      select(kinds, type, value => (type = value)),
      button('对准镜头', () => phone.send('scan', { data: data.value, type })),
    ),
    line(
      select(
        sampleCodes.map((code): [string, typeof code] => [code.name, code]),
        sample,
        code => (sample = code),
      ),
      button('扫描样例', async () => phone.send('scan', await sample.read())),
    ),
  ];
};

const lens = () =>
  settingSelect('镜头前', 'lens', [['本机摄像头', 'camera'], ...sampleOptions, ['拍摄失败', 'broken']]);

const cabinet = () => {
  const wifiName = field('Wi-Fi名称', phoneSetting('wifiName'));
  wifiName.onchange = () => phone.set('wifiName', wifiName.value);
  return [
    settingSelect('手机蓝牙', 'bluetooth', [
      ['已打开', 'on'],
      ['已关闭', 'off'],
      ['拒绝打开', 'staysOff'],
    ]),
    settingSelect('酒柜', 'cabinet', [
      ['附近有一台', 'near'],
      ['附近有两台', 'several'],
      ['不在附近', 'absent'],
      ['连接很慢', 'slow'],
      ['拒绝连接', 'refuses'],
      ['缺少服务', 'noService'],
      ['连接后断开', 'drops'],
      ['数据迟到', 'lateReply'],
    ]),
    row('手机所连Wi-Fi', wifiName),
  ];
};

const states = () => [
  row(
    '应用',
    select<PhoneEvents['appState']>(
      [
        ['在前台', 'active'],
        ['在后台', 'background'],
      ],
      'active',
      state => phone.send('appState', state),
    ),
  ),
  settingSelect('网络', 'network', [
    ['正常', true],
    ['断开', false],
  ]),
  settingSelect('存储', 'storageFails', [
    ['正常', false],
    ['写入失败', true],
  ]),
  settingSelect('微信', 'weChat', [
    ['已安装', 'installed'],
    ['未安装', 'missing'],
    ['拒绝注册', 'refused'],
  ]),
  settingSelect('一键登录', 'oneKeyLogin', [
    ['不支持', false],
    ['支持', true],
  ]),
  ...(osIsIos ? [speech()] : []),
];

const speech = () => {
  const said = phoneSetting('speech');
  const heard = field('用逗号分开几句', typeof said === 'string' ? '' : said.join('，'));
  heard.onchange = () => phone.set('speech', heard.value.split(/[,，]/).filter(Boolean));
  return row('语音听到', heard);
};

const version = () => {
  const name = field('版本名', phoneSetting('versionName'));
  const code = field('版本号', String(phoneSetting('versionCode')));
  const channel = field('渠道', phoneSetting('channel'));
  name.onchange = () => phone.set('versionName', name.value);
  code.onchange = () => phone.set('versionCode', Number(code.value));
  channel.onchange = () => phone.set('channel', channel.value);
  return [osIsIos ? line(name) : line(name, code, channel)];
};

const bundle = () => {
  const offer = phoneSetting('bundleUpdate');
  let download = offer?.download;
  let metaInfo = offer?.metaInfo;
  const change = () => phone.set('bundleUpdate', download && { download, metaInfo });
  return [
    row(
      '服务器上',
      select<OfferedBundle['download']>(
        [
          ['没有更新', undefined],
          ['有更新', 'good'],
          ['内容损坏', 'damaged'],
          ['签名不符', 'forged'],
          ['下载失败', 'fails'],
          ['一直下载', 'silence'],
        ],
        download,
        value => {
          download = value;
          change();
        },
      ),
    ),
    row(
      '下载之后',
      select<Record<string, unknown> | string | undefined>(
        [
          ['下次启动生效', undefined],
          ['询问用户', { showUpateAlert: true }],
          ['必须重启', { showUpateAlert: true, forceUpdate: true }],
        ],
        metaInfo,
        value => {
          metaInfo = value;
          change();
        },
      ),
    ),
  ];
};

addStyle(`
.phone-panel { position: fixed; z-index: -1; top: 16px; left: calc(50% + 231px); box-sizing: border-box; width: min(340px, calc(50vw - 247px));
  max-height: calc(100vh - 32px); overflow-y: auto; padding: 14px 16px; border-radius: 12px; background: #fbfaf8;
  color: #2c2927; font: 13px/1.4 -apple-system, BlinkMacSystemFont, "PingFang SC", "Microsoft YaHei", "WenQuanYi Micro Hei", sans-serif;
  box-shadow: 0 1px 3px rgba(60, 50, 40, .15); scrollbar-width: thin; }
.phone-panel header { display: flex; flex-wrap: wrap; align-items: center; gap: 6px; }
.phone-panel h1 { flex: 1 0 100%; margin: 0 0 2px; font-size: 15px; }
.phone-panel h2 { margin: 14px 0 6px; font-size: 12px; font-weight: 600; color: #8a8178; }
.phone-line { display: flex; gap: 6px; margin-top: 6px; }
.phone-rows { display: grid; grid-template-columns: repeat(auto-fit, minmax(145px, 1fr)); gap: 4px 14px; }
.phone-panel section > .phone-row select { width: 130px; }
.phone-panel button, .phone-panel input { box-sizing: border-box; height: 28px; min-width: 0; padding: 0 8px;
  border: 1px solid #d9d3cb; border-radius: 6px; background: #fff; color: inherit; font: inherit; }
.phone-line > * { flex: 1 1 0; }
.phone-panel button { white-space: nowrap; }
.phone-panel button:hover { border-color: #a3302f; color: #a3302f; }
.phone-panel button[aria-pressed=true] { border-color: #a3302f; background: #a3302f; color: #fff; }
.phone-panel :focus-visible { outline: 2px solid #d58a89; }
@media (max-width: 999px) { .phone-panel { display: none; } }
`);
