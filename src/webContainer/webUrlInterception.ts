import { hostName } from '@/config/hosts';
import { hkDomain } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { product } from '@/navigation/linkRules';
import { outsideTarget } from '@/navigation/outsideTarget';
import type { ProductInfoParams, RootRoute, WebViewPageParams } from '@/navigation/rootParams';
import { alipay } from '@/platform/alipay';
import { linking } from '@/platform/linking';
import { decodeText } from '@/utils/decodeText';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { isHostOf } from '@/utils/isHostOf';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { shopHelper } from '@/utils/shopHelper';
import { isProductUrl, loadDecision } from './loadDecision';
import type { WebViewContainer } from './WebViewContainer';

/** Called for each load request. Returning false cancels the load. */
export const onShouldStartLoadWithRequest = (container: WebViewContainer, url: string): boolean => {
  const { shownPage } = container;
  const decision = loadDecision(url, shownPage);
  switch (decision.action) {
    case 'load':
      container.updateIsForeign(url, true);
      container.resetBarButtons();
      return true;
    case 'stop':
      return false;
    case 'payByAlipay':
      leavingApp();
      alipay.payUrl(url).catch(() => NoticeUtil.showToast({ text: '发起支付宝支付失败!请联系客服' }));
      container.webViewGoBack(true);
      return false;
    case 'handToSystem':
      leavingApp();
      linking.openURL(url).catch(console.warn);
      return false;
    case 'openProduct':
      openProductDetailPage(container, url);
      return false;
    case 'openHKShop':
      container.openHKShop({ LinkURL: url }, decision.replaces);
      return false;
    case 'open': {
      if (decision.logsOut) eventBus.emit(DeviceEvents.LogoutListener, {});
      const target = shownPage.isForeign ? outsideTarget(decision) : decision;
      if (target)
        container[decision.replaces ? 'replace' : 'open'](target.routeName as RootRoute, target.params);
      return false;
    }
  }
};

const interceptUrlMarkers = [
  '#',
  'javascript:',
  '/cart',
  '/xproduct/',
  '/xsproduct/',
  '/cproduct/',
  '/csproduct/',
  '/eproduct/',
  '/esproduct/',
  '/expectlist',
  '/cbplist',
  '/product/chinesewine',
  '/membershopindex',
  '/account/login',
  '/account/codelogin',
  '/account/reg',
  '/mrjd/',
  '/culture',
  '/winery',
  '/wine',
  '/area',
  '/live',
  '/littlevideo',
  '/learnvideo',
  '/grape',
  '/qa',
  '/topic',
];
const interceptHosts = [
  hkDomain,
  ...(['appWeb', 'mall', 'mobileMall', 'miniMall', 'pointsWeb'] as const).map(kind => hostName(kind)),
];

/** Whether a container's first address may lead to a page of the app instead. */
export const isInterceptable = (url: string): boolean =>
  interceptUrlMarkers.some(marker => url.includes(marker)) ||
  interceptHosts.some(host => isHostOf(url, host));

interface NamedPage {
  url?: string;
  hideNavBar?: boolean;
  hideStatusBar?: boolean;
}

/** Opens the page that a web page names by its address. */
export const openWebViewPage = (
  container: WebViewContainer,
  { url = '', hideNavBar, hideStatusBar }: NamedPage,
) => {
  const { callback } = container;
  if (isProductUrl(url)) openProductDetailPage(container, url);
  else if (/account\/chooseorderaddress/i.test(url))
    container.open('OrderChooseAddressList', { addressId: ExtraUtil.getParam(url, 'addressId'), callback });
  else if (/account\/addressinfo/i.test(url)) container.open('AddressAddOrEdit', { callback });
  else if (shopHelper.isShopCart(url)) container.open('Cart', { isNewPage: true });
  else if (ExtraUtil.isHttpStartUrl(url))
    container.open('WebViewPage', webPageParams({ url, hideNavBar, hideStatusBar }, callback));
};

/** How one web page opens another. `callback` gets what that page hands back. */
export const webPageParams = (
  { url = '', hideNavBar, hideStatusBar }: NamedPage,
  callback: WebViewPageParams['callback'],
) => ({
  url,
  title: decodeText(ExtraUtil.getParam(url, 'name')),
  showNavBar: !hideNavBar,
  hideStatusBar: hideStatusBar === true,
  callback,
});

const openProductDetailPage = (container: WebViewContainer, url: string) => {
  // Without its host: the mobile mall's products open in the app, too.
  const link = product(url.slice(url.search(/\/[xce]s?product\//i)));
  if (!link || link.action) {
    // A link without an id. As the first page it would leave the container blank.
    if (container.isInterceptUrlFlag && url === container.shownPage.source) container.onLoadError();
    return;
  }
  container[container.isInterceptUrlFlag ? 'replace' : 'open'](
    'ProductInfo',
    link.pageParams as ProductInfoParams,
  );
  container.isInterceptUrlFlag = false;
};
