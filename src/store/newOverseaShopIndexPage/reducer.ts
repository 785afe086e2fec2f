import { UrlUtil } from '@/config/UrlUtil';
import { noTopics, pageFailed, pageRequested, topicArrived } from '@/store/kit/pagedList';
import { sliceReducer } from '@/store/kit/slice';
import type { NewOverseaShopIndexPageAction } from './actions';

const initialState = {
  ...noTopics,
  /** A picture that explains cross-border purchases. */
  purchaseProcess: { PictureUrl: `${UrlUtil.getImageResourceBaseUrl()}/smobile/images/kuanjingliuc.jpg` },
};

export const newOverseaShopIndexPageProductListStore = sliceReducer(
  initialState,
  (list, action: NewOverseaShopIndexPageAction) => {
    switch (action.type) {
      case 'newOverseaShopIndexPage_ProductList_REQUEST_DOING':
        return pageRequested(list);
      case 'newOverseaShopIndexPage_ProductList_REQUEST_DONE':
        return topicArrived(list, action.responseData);
      case 'newOverseaShopIndexPage_ProductList_REQUEST_ERROR':
        return pageFailed(list, action.errorMessage);
      default:
        return list;
    }
  },
);
