import { apiRequest } from '@/store/apiRequest/actions';
import { suffixedActions } from '@/store/kit/actions';

/** The pages of the channel keep what they get themselves: no slice takes any of these. */
export const chineseWinesActions = {
  ...suffixedActions<unknown, unknown>()('GetListData', 'ChineseWines'),
  GetListData_RequestStart: apiRequest('GetListData_RequestStart_ChineseWines'),
};
