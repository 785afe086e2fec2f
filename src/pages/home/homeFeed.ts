import { PagedLoader, type PageResult } from '@/components/screen/PagedLoader';
import { FooterRequestState } from '@/constants/enums';
import type { ArticlePage, ArticlesParams } from '@/store/mainPage/actions';
import type { ArrivedTopicPage, TopicPageParams } from '@/store/memberShopIndexPage/actions';
import { type FeedItem, topicItems } from './feedItems';

interface FeedRequests {
  requestTopic: (params: TopicPageParams) => void;
  requestArticles: (params: ArticlesParams) => void;
}

/** The endless part of the home page: one topic per page, then the pages of articles. */
export const homeFeed = ({ requestTopic, requestArticles }: FeedRequests) => {
  /** Replaced on every reload, so that a late response can't end the topics of the new list. */
  let topics: { lastPage?: number; hasFailed?: boolean } = {};

  const fetchTopic = async (pageIndex: number): Promise<PageResult<FeedItem>> => {
    const own = topics;
    const page = await new Promise<ArrivedTopicPage | undefined>(resolve =>
      requestTopic({
        pageIndex,
        callBackSuccessFn: resolve,
        callBackFailFn() {
          own.hasFailed = true;
          resolve(undefined);
        },
      }),
    );
    const items = page?.IndexTopicCategoryModel ? topicItems(page.IndexTopicCategoryModel) : [];
    if (page && page.PageIndex < page.PageCount) return { items, isLast: false };
    // A failed or empty page ends the topics too.
    own.lastPage = pageIndex;
    return { items: [...items, { kind: 'articleHeader' }], isLast: false };
  };

  const fetchArticles = async (pageIndex: number): Promise<PageResult<FeedItem>> => {
    const page = await new Promise<ArticlePage | undefined>((callBackSuccessFn, callBackFailFn) =>
      requestArticles({ pageIndex, callBackSuccessFn, callBackFailFn }),
    );
    if (!page?.ResultData?.length) return { isLast: true };
    return {
      items: page.ResultData.map(article => ({ kind: 'article', article })),
      isLast: pageIndex >= page.Count,
    };
  };

  const feed = new PagedLoader<FeedItem>(pageIndex => {
    if (pageIndex === 1) topics = {};
    return topics.lastPage ? fetchArticles(pageIndex - topics.lastPage) : fetchTopic(pageIndex);
  });
  // The first articles follow their header without waiting for a scroll.
  feed.subscribe(() => {
    const { items, showFoot } = feed.getState();
    if (showFoot === FooterRequestState.SUCCESS && items.at(-1)?.kind === 'articleHeader') feed.loadMore();
  });
  /** True when both the first topic and the first articles have failed, as after a start without a network. */
  const hasLoadedNothing = () =>
    !!topics.hasFailed && feed.getState().items.every(({ kind }) => kind === 'articleHeader');
  return Object.assign(feed, { hasLoadedNothing });
};
