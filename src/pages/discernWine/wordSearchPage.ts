import { UrlUtil } from '@/config/UrlUtil';
import type { WebViewPageParams } from '@/navigation/rootParams';

/** The knowledge site with its search open. */
export const wordSearchPage: WebViewPageParams = {
  url: `${UrlUtil.getWineKnowledgeBaseUrl()}?isOpenSearch=1&v=1.3`,
  title: '酒款搜索',
  showNavBar: true,
};
