import { noTopics, pageFailed, pageRequested, topicArrived } from '@/store/kit/pagedList';
import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { MemberShopIndexPageAction } from './actions';
import type { ShopFirstScreenData } from './records';

interface FirstScreenStore {
  statusTip: string;
  statusCode: StoreStatusCode;
  isLoading: boolean;
  /** The member shop's first screen; the other shops' pages keep theirs in state. */
  responseData: ShopFirstScreenData;
  errorMessage: string | null;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: FirstScreenStore = {
  ...statusOf(IDLE),
  isLoading: false,
  responseData: { Adverts: [], RecommendColumn: [], PlusAdverts: null },
  errorMessage: null,
};

export const memberShopIndexPageFirstScreenStore = sliceReducer(
  initialState,
  (slice, action: MemberShopIndexPageAction): FirstScreenStore => {
    switch (action.type) {
      case 'memberShopIndexPage_FirstScreen_REQUEST_DOING':
        return { ...slice, ...statusOf(DOING), isLoading: true };
      case 'memberShopIndexPage_FirstScreen_REQUEST_DONE':
        return { ...slice, ...statusOf(DONE), isLoading: false, responseData: action.responseData };
      case 'memberShopIndexPage_FirstScreen_REQUEST_ERROR':
        return {
          ...slice,
          ...statusOf(FAILED),
          isLoading: false,
          errorMessage: action.errorMessage ?? null,
        };
      default:
        return slice;
    }
  },
);

export const memberShopIndexPageTopicStore = sliceReducer(
  noTopics,
  (list, action: MemberShopIndexPageAction) => {
    switch (action.type) {
      case 'memberShopIndexPage_Topic_REQUEST_DOING':
        return pageRequested(list);
      case 'memberShopIndexPage_Topic_REQUEST_DONE':
        return topicArrived(list, action.responseData);
      case 'memberShopIndexPage_Topic_REQUEST_ERROR':
        return pageFailed(list, action.errorMessage);
      default:
        return list;
    }
  },
);
