import { FooterRequestState } from '@/constants/enums';
import type {
  IndexTopicCategoryModel,
  ProductItemModel,
  ProductPage,
  TopicPage,
} from '@/store/productList/records';
import { statusOf } from './slice';

const { INITIAL, REQUESTING, SUCCESS, NO_MORE_DATA, NO_DATA, ERROR } = FooterRequestState;

interface Pages {
  /** The next page to request. */
  pageNo: number;
  /** Screens request it only in the states INITIAL, SUCCESS and ERROR. */
  showFoot: FooterRequestState;
  errorMessage: string | null;
}

/** A list of products, grouped by page. */
export interface PagedList extends Pages {
  productList: { data: ProductItemModel[] }[];
}

/** A list of series, one per page. */
interface TopicList extends Pages {
  topicList: { data: IndexTopicCategoryModel }[];
}

export const noProducts: PagedList = { pageNo: 1, showFoot: INITIAL, productList: [], errorMessage: null };
export const noTopics: TopicList = { pageNo: 1, showFoot: INITIAL, topicList: [], errorMessage: null };

/** A list with status fields keeps them in step with its footer. */
const withFoot = <List extends Pages>(list: List, showFoot: FooterRequestState): List => ({
  ...list,
  ...('statusCode' in list && statusOf(`${showFoot}`)),
  showFoot,
});

export const pageRequested = <List extends Pages>(list: List) => withFoot(list, REQUESTING);

/** Keeps the loaded pages; the next request retries the same page. */
export const pageFailed = <List extends Pages>(list: List, errorMessage?: string) =>
  withFoot({ ...list, errorMessage: errorMessage ?? null }, ERROR);

/** Back to page 1. The watcher must cancel the requests that are still pending. */
export const withoutPages = <List extends PagedList>(list: List): List => ({
  ...list,
  pageNo: 1,
  showFoot: INITIAL,
  productList: [],
});

/** A worker may add the page index it requested. Any page but the next one is a duplicate. */
interface WithPageIndex {
  PageIndex?: number | string;
}
export const isNext = (
  { pageNo, showFoot }: Pick<Pages, 'pageNo' | 'showFoot'>,
  { PageIndex = pageNo }: WithPageIndex,
) => Number(PageIndex) === pageNo && showFoot !== NO_MORE_DATA;

/** The list ends when it holds `TotalCount` products, or on an empty page. */
export const pageArrived = <List extends PagedList>(list: List, page?: ProductPage & WithPageIndex): List => {
  if (page && !isNext(list, page)) return list;
  if (!page?.ProductList?.length) return withFoot(list, list.productList.length ? NO_MORE_DATA : NO_DATA);
  // The last page stays `pageNo`. When it is requested again, it replaces its row.
  const productList = [...list.productList.slice(0, list.pageNo - 1), { data: page.ProductList }];
  const held = productList.reduce((sum, { data }) => sum + data.length, 0);
  return held >= (page.TotalCount ?? Infinity)
    ? withFoot({ ...list, productList }, NO_MORE_DATA)
    : withFoot({ ...list, productList, pageNo: list.pageNo + 1 }, SUCCESS);
};

export const topicArrived = <List extends TopicList>(list: List, page?: TopicPage & WithPageIndex): List => {
  if (!page) return withFoot(list, NO_MORE_DATA);
  if (!isNext(list, page)) return list;
  const topicList = [...list.topicList, { data: page.IndexTopicCategoryModel }];
  return list.pageNo === page.PageCount
    ? withFoot({ ...list, topicList }, NO_MORE_DATA)
    : withFoot({ ...list, topicList, pageNo: list.pageNo + 1 }, SUCCESS);
};
