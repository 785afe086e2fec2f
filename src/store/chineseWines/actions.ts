import { apiRequest } from '@/store/apiRequest/actions';
import { suffixedActions } from '@/store/kit/actions';

/** No slice handles these: the pages keep the results in their own state. */
export const chineseWinesActions = {
  ...suffixedActions<unknown, unknown>()('GetListData', 'ChineseWines'),
  GetListData_RequestStart: apiRequest('GetListData_RequestStart_ChineseWines'),
};
