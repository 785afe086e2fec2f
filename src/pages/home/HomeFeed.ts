import { FooterRequestState } from '@/constants/enums';
import type { ArticlePage, ArticlesParams } from '@/store/mainPage/actions';
import type { ArrivedTopicPage, TopicPageParams } from '@/store/memberShopIndexPage/actions';
import { type FeedItem, topicItems } from './feedItems';

const { INITIAL, REQUESTING, SUCCESS, NO_MORE_DATA, ERROR } = FooterRequestState;

export interface FeedState {
  mrjdList: FeedItem[];
  showFoot: FooterRequestState;
  /** The series have ended; articles follow. */
  AIRecommendProductListIsEnd: boolean;
  /** The next page of each. */
  pageNo_AIRecommendProduct: number;
  pageNo: number;
}

export const emptyFeed: FeedState = {
  mrjdList: [],
  showFoot: INITIAL,
  AIRecommendProductListIsEnd: false,
  pageNo_AIRecommendProduct: 1,
  pageNo: 1,
};

/** The last series brings the head of the articles with it; so does a page that failed or brought nothing. */
const topicArrived = (feed: FeedState, page?: ArrivedTopicPage): FeedState => {
  const topic = page?.IndexTopicCategoryModel;
  const mrjdList = topic ? [...feed.mrjdList, ...topicItems(topic)] : feed.mrjdList;
  if (page && page.PageIndex < page.PageCount)
    return {
      ...feed,
      mrjdList,
      showFoot: SUCCESS,
      pageNo_AIRecommendProduct: feed.pageNo_AIRecommendProduct + 1,
    };
  return {
    ...feed,
    mrjdList: [...mrjdList, { kind: 'articleHeader' }],
    showFoot: INITIAL,
    AIRecommendProductListIsEnd: true,
  };
};

/** They end with their last page, or with one that brings nothing. */
const articlesArrived = (feed: FeedState, page?: ArticlePage): FeedState => {
  if (!page?.ResultData?.length) return { ...feed, showFoot: NO_MORE_DATA };
  const articles = page.ResultData.map((article): FeedItem => ({ kind: 'article', article }));
  const mrjdList = [...feed.mrjdList, ...articles];
  return feed.pageNo >= page.Count
    ? { ...feed, mrjdList, showFoot: NO_MORE_DATA }
    : { ...feed, mrjdList, showFoot: SUCCESS, pageNo: feed.pageNo + 1 };
};

interface Questions {
  askTopic: (params: TopicPageParams) => void;
  askArticles: (params: ArticlesParams) => void;
}

/** The endless part of the home page: first series of wines, one a page, then pages of articles. */
export class HomeFeed {
  state = emptyFeed;
  /** Counts the starts: answers to an earlier one change nothing. */
  private run = 0;

  constructor(
    private readonly questions: Questions,
    private readonly onChange: (state: FeedState) => void,
  ) {}

  /** Begins again with the first series. */
  refresh = () => {
    this.run++;
    this.change(emptyFeed);
    this.loadMore();
  };

  /** Does nothing until the first `refresh`: before the user's consent the page loads nothing. */
  loadMore = () => {
    const { showFoot, AIRecommendProductListIsEnd, pageNo, pageNo_AIRecommendProduct } = this.state;
    if (this.run === 0 || showFoot === REQUESTING || showFoot === NO_MORE_DATA) return;
    // At once: the list may ask again before the question is on its way.
    this.change({ ...this.state, showFoot: REQUESTING });
    if (AIRecommendProductListIsEnd)
      this.questions.askArticles({
        pageIndex: pageNo,
        callBackSuccessFn: this.inThisRun(page => this.change(articlesArrived(this.state, page))),
        callBackFailFn: this.inThisRun(() => this.change({ ...this.state, showFoot: ERROR })),
      });
    else
      this.questions.askTopic({
        pageIndex: pageNo_AIRecommendProduct,
        callBackSuccessFn: this.inThisRun(this.onTopic),
        callBackFailFn: this.inThisRun(() => this.onTopic()),
      });
  };

  private onTopic = (page?: ArrivedTopicPage) => {
    this.change(topicArrived(this.state, page));
    if (this.state.AIRecommendProductListIsEnd) this.loadMore();
  };

  private inThisRun<Given>(hear: (given?: Given) => void) {
    const { run } = this;
    return (given?: Given) => {
      if (run === this.run) hear(given);
    };
  }

  private change(state: FeedState) {
    this.state = state;
    this.onChange(state);
  }
}
