import type { TopicPage } from '@/store/api/records';
import { type ActionsOf, requestActions } from '@/store/kit/actions';

/** The cross-border shop's wines, one series a page. */
export const newOverseaShopIndexPageActions = requestActions<
  { pageIndex: number },
  (TopicPage & { PageIndex: number }) | undefined
>()('productList', 'newOverseaShopIndexPage_ProductList');

export type NewOverseaShopIndexPageAction = ActionsOf<typeof newOverseaShopIndexPageActions>;
