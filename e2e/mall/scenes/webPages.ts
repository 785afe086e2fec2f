import { UrlUtil } from '@/config/UrlUtil';
import type { RootParams } from '@/navigation/rootParams';
import { KNOWLEDGE, SHOP } from '../../scenes/samples';
import type { Scenes } from '../../scenes/scene';

export default {
  WebViewPage: { params: { url: `${SHOP}/account/myorder`, title: '订单', showNavBar: true } },
  WineKnowledgeHome: { params: { url: KNOWLEDGE, title: '红酒知识', showNavBar: true } },
  Live: { params: { url: `${KNOWLEDGE}/live` } },
  jfShopPage: { params: { url: UrlUtil.getJFShopAppBaseUrl() } },
  ChatCustomer: { params: { productId: 1001 } },
  Cart: { params: { isNewPage: true } },
} satisfies Scenes<RootParams>;
