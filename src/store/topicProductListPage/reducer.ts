import { noProducts, pageArrived, pageFailed, pageRequested } from '@/store/kit/pagedList';
import { sliceReducer, statusOf } from '@/store/kit/slice';
import type { TopicProductListPageAction } from './actions';

export const topicProductListPageStore = sliceReducer(
  { ...statusOf('0'), ...noProducts },
  (list, action: TopicProductListPageAction) => {
    switch (action.type) {
      case 'topic_ProductList_REQUEST_DOING':
        return pageRequested(list);
      case 'topic_ProductList_REQUEST_DONE':
        return pageArrived(list, action.responseData);
      case 'topic_ProductList_REQUEST_ERROR':
        return pageFailed(list, action.errorMessage);
      default:
        return list;
    }
  },
);
