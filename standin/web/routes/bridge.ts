import { hostName } from '@/config/hosts';
import { miniProgramId, weChatAppId } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { bottlePicture, viewPicture } from '../../pictures/addresses';
import { page } from '../../routing';
import { html } from '../html';
import { commandButton, named } from '../parts';

const shop = UrlUtil.getAppBaseUrl();
const video = `${UrlUtil.getImageResourceBaseUrl()}/video/vineyard.mp4`;
const card = {
  title: '2016年圣朗贝尔酒庄红葡萄酒',
  content: '波雅克二级庄，96 分',
  url: `${shop}/xproduct/1011`,
  imgUrl: bottlePicture(1011),
};
const miniCard = { ...card, shareType: '1', path: 'pages/product/index?id=1011' };
const payResultUrl = named('/bridge', '支付成功');

/** Every bridge command, with a sample payload. */
const commands: Record<string, Record<string, object | undefined>> = {
  页面: {
    openPage: { url: named('/account/myorder?state=-1', '我的订单') },
    openAppPage: { pageName: 'TopicProductList', pageParams: { productType: 1, id: 3 } },
    openReplacePage: { url: named('/recommend/25', '本周特惠') },
    openCashierPage: { url: named('/order/cashier?id=90018', '收银台') },
    closePage: { type: 'chosen', value: 'bridge' },
    webViewGoBack: undefined,
    recoveryPreOperation: undefined,
    openCartPage: undefined,
    openExpectShopPage: { title: '波尔多期酒' },
    openMemberShopPage: undefined,
    openOverseaShopPage: undefined,
    shoppingCenter: { productType: 1 },
    openHKShopPage: { jumpPageName: 'HKIndexTabContain', jumpPageParams: { isNewPage: true } },
    openWineCabinetContain: undefined,
    gotoPermissionSetting: undefined,
    openImageShowPage: { images: [viewPicture('medoc-hill'), bottlePicture(1011)], imageIndex: 1 },
    openVideoPage: { url: video, videoTitle: '采收季的清晨', currentTime: 0 },
    openVideoDetailPage: {
      url: `${UrlUtil.getWineKnowledgeBaseUrl()}/live/v1?player=app`,
      videoSrc: video,
      videoTitle: '采收季的清晨',
      videoCoverImageUrl: viewPicture('harvest-morning'),
    },
    openShortVideoListPage: undefined,
    openShortVideoDetailPage: { videoId: 'v1', pageIndex: 1 },
    openSignaturePadPage: undefined,
    openChat: { orderId: 90015 },
    openBrowser: { url: `${UrlUtil.getMmallBaseUrl()}/activity/downloadapp` },
  },
  账户: {
    openLoginPage: undefined,
    openLoginPageWithParams: {
      pageName: 'WebViewPage',
      pageParams: { url: named('/account/info', '个人信息'), title: '个人信息', showNavBar: true },
    },
    exitAccount: undefined,
    appApiRequestAgain: undefined,
    updateMemberCenterPage: undefined,
    setPerRecommendIsEnable: { isEnable: false },
    setCookie: { name: 'TrackValue', value: 'bridge' },
  },
  购物车与消息: {
    updateCartPage: undefined,
    getCartProductSumAgain: undefined,
    getStationSystemMessageAgain: undefined,
  },
  支付: {
    WXPay: { payResultUrl, partnerId: '1900000109', prepayId: 'wx-bridge', package: 'Sign=WXPay' },
    Alipay: { payResultUrl, orderInfo: 'out_trade_no=bridge&total_amount=1.00' },
    CupApp: { payResultUrl, tn: 'bridge' },
    openWXMinPage: { appid: weChatAppId, userName: miniProgramId, path: 'pages/index/index', type: 0 },
  },
  顶栏: {
    showWxShareBtn: undefined,
    showCollectBtn: { IsCollected: true },
    showRightEditText: undefined,
    showBindCabinetBtn: undefined,
    hideNavBar: undefined,
  },
  分享: {
    openWxShareCustom: card,
    openWxShareCustomWithMini: miniCard,
    openShareOnlyWxMini: miniCard,
    openShareOnlyWxWeb: card,
    openAuthAndShareboardImage: { imgUrl: card.imgUrl },
  },
  手机: {
    checkNotificationIsOpen: undefined,
    gotoSttingOpenNotification: undefined,
    gotoDefaultStting: undefined,
    requestPermission: { type: 'CAMERA' },
    copyToClipboard: { text: 'GRAPE888' },
    getTextFromClipboard: undefined,
    lockToPortrait: undefined,
    lockToLandscapeLeft: undefined,
    setCabinetAccessRecordDateTime: { dateTimeStr: '2026-05-01' },
  },
};

/** One link for each interception rule. */
const links = [
  '/cproduct/4003?buyCode=A1&x=2',
  '/xproduct/2007?buyCode=GRAPE888',
  '/cart',
  '/expectlist?title=波尔多期酒',
  '/cbplist',
  '/membershopindex',
  '/product/chinesewine',
  `/account/login?returnUrl=${encodeURIComponent(`${shop}/account/info`)}&showNavBar=FALSE&hideStatusBar=True`,
  '/notice/1',
  `${UrlUtil.getMmallBaseUrl()}/notice/2`,
  `https://${hostName('miniMall')}/xproduct/1011`,
  `${UrlUtil.getWineKnowledgeBaseUrl()}/winery`,
  `${UrlUtil.getJFShopAppBaseUrl()}/`,
  `${UrlUtil.getHKShopBaseUrl()}/oversea`,
  'alipays://platformapi/startapp?appId=20000067',
  'tel:400-000-0000',
  'https://hotel.example/?room=1',
  'weixin://dl/business/',
  '#top',
];

export default [
  page('appWeb', '/bridge', () => ({
    title: '网页与应用',
    body: html`<main>
<section class="card"><h2>收到的消息</h2><pre data-log></pre></section>
${Object.entries(commands).map(
  ([group, list]) =>
    html`<section class="card"><h2>${group}</h2><div class="chips">${Object.entries(list).map(
      ([command, payload]) => commandButton(command, { command, payload }, 'small plain'),
    )}</div></section>`,
)}
<section class="card"><h2>链接</h2>${links.map(link => html`<a class="row entry" href="${link}">${link}</a>`)}</section>
</main>`,
  })),
];
