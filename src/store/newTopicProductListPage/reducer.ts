import { noProducts, pageArrived, pageFailed, pageRequested, withoutPages } from '@/store/kit/pagedList';
import { sliceReducer } from '@/store/kit/slice';
import type { NewTopicProductListPageAction } from './actions';

export const newTopicProductListPageStore = sliceReducer(
  noProducts,
  (list, action: NewTopicProductListPageAction) => {
    switch (action.type) {
      case 'new_Topic_ProductList_REQUEST_DOING':
        return pageRequested(list);
      case 'new_Topic_ProductList_REQUEST_DONE':
        return pageArrived(list, action.responseData);
      case 'new_Topic_ProductList_REQUEST_ERROR':
        return pageFailed(list, action.errorMessage);
      case 'new_Topic_ProductList_RESET':
        return withoutPages(list);
      default:
        return list;
    }
  },
);
