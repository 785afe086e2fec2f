import type { MainlandShopResult } from '@/store/api/records';
import { StoreStatusCode, sliceReducer } from '@/store/kit/slice';
import type { MatchCount, Phase, ProductCounts } from './actions';
import type { FilterDataResult } from './records';

/** The last response with data, and the status of the current request. */
export interface ReplySlice<Data> extends MainlandShopResult<Data | null> {
  statusTip: string;
  statusCode: StoreStatusCode;
  errorMessage: string | null;
  ResultData: Data | null;
}

const { DOING, DONE, NO_DATA, FAILED } = StoreStatusCode;

const isEmpty = (record?: object | null) => !!record && Object.keys(record).length === 0;

const replySlice = <Data extends object>(
  type: string,
  statusTip: string,
  /** What a new request resets. */
  outdated?: { ResultData: null },
) => {
  const initialState: ReplySlice<Data> = {
    statusTip,
    statusCode: DOING,
    errorMessage: null,
    ResultState: true,
    ResultCode: 200,
    ResultMessage: 'success',
    ResultData: null,
  };
  return sliceReducer(initialState, (slice, action: Phase<Data>): ReplySlice<Data> => {
    switch (action.type) {
      case `${type}_REQUEST_DOING`:
        return { ...slice, statusTip: '正在请求中了...', statusCode: DOING, ...outdated };
      case `${type}_REQUEST_DONE`: {
        const { responseData } = action;
        if (responseData && !isEmpty(responseData)) {
          const { ResultState, ResultCode, ResultMessage, ResultData = null } = responseData;
          const reply = { ResultState, ResultCode, ResultMessage, ResultData };
          return { ...slice, statusTip: '请求成功了', statusCode: DONE, ...reply };
        }
        return isEmpty(slice.ResultData)
          ? { ...slice, statusTip: '请求成功,数据为空', statusCode: NO_DATA, ResultData: null }
          : slice;
      }
      case `${type}_REQUEST_ERROR`:
        return {
          ...slice,
          statusTip: '请求出错了',
          statusCode: FAILED,
          errorMessage: action.errorMessage ?? null,
          ...outdated,
        };
      default:
        return slice;
    }
  });
};

const sections = (type: string) => replySlice<FilterDataResult>(type, '请求筛选栏数据', { ResultData: null });
const counts = (type: string) => replySlice<ProductCounts>(type, '依据国家Id获取产品数量');
const matches = (type: string) => replySlice<MatchCount>(type, '依据筛选条件获取产品数量');

export const filterDataStore = sections('filter_Data');
export const productCountByCountryIdsStore = counts('productCountByCountryIds');
export const productCountByTopicIdsStore = counts('productCountByTopicIds');
export const productCountByFilterConditionsStore = matches('productCountByFilterConditions');

export const wineSelectionFilterDataStore = sections('wineSelectionFilter_Data');
export const wineSelectionProductCountByCountryIdsStore = counts('wineSelectionProductCountByCountryIds');
export const wineSelectionProductCountByTopicIdsStore = counts('wineSelectionProductCountByTopicIds');
export const wineSelectionProductCountByFilterConditionsStore = matches(
  'wineSelectionProductCountByFilterConditions',
);
