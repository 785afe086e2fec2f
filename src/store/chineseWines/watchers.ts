import { requestData } from '@/store/apiRequest/watchers';
import { watch } from '@/store/kit/watch';
import { chineseWinesActions } from './actions';

export const chineseWinesWatchers = [watch(chineseWinesActions.GetListData_RequestStart, requestData)];
