import { type ActionsOf, requestActions } from '@/store/kit/actions';
import type { ArrivedTopicPage } from '@/store/memberShopIndexPage/actions';

/** The cross-border shop's wines, one series per page. */
export const newOverseaShopIndexPageActions = requestActions<
  { pageIndex: number },
  ArrivedTopicPage | undefined
>()('productList', 'newOverseaShopIndexPage_ProductList');

export type NewOverseaShopIndexPageAction = ActionsOf<typeof newOverseaShopIndexPageActions>;
