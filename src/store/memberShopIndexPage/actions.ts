import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { TopicPage } from '@/store/productList/records';
import type { ShopFirstScreenData } from './records';

/** Without params, the member shop's first screen. */
export interface FirstScreenParams extends RequestCallbacks<ShopFirstScreenData> {
  /** 1 the member shop, 3 futures, 4 cross-border. */
  type?: number;
  /** Futures only. */
  cty?: string;
}

/** A page of the home feed: one series of wines. */
export type ArrivedTopicPage = TopicPage & {
  /** The page that was requested. */
  PageIndex: number;
};

/** Success without a page is the end of the series. */
export interface TopicPageParams extends RequestCallbacks<ArrivedTopicPage | undefined> {
  pageIndex: number;
}

export const memberShopIndexPageActions = {
  ...requestActions<FirstScreenParams | undefined, ShopFirstScreenData>()(
    'firstScreen',
    'memberShopIndexPage_FirstScreen',
  ),
  ...requestActions<TopicPageParams, ArrivedTopicPage | undefined>()('topic', 'memberShopIndexPage_Topic'),
};

export type MemberShopIndexPageAction = ActionsOf<typeof memberShopIndexPageActions>;
