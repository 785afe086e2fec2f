import { put } from 'typed-redux-saga';
import type { Reply } from '@/store/api/httpClient';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import { requestActions, type Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import {
  type CountMatches,
  type FilterDataParams,
  type FilterSectionsParams,
  hasEnded,
  type Phase,
} from './actions';

/** These workers differ only in their action types and callbacks. */
const createWorker = <Params, Data>(
  type: string,
  operation: (params: Params) => Promise<Reply<MainlandShopResult<Data>>>,
  notify: (params: Params, phase: Phase<Data>) => void = () => {},
) => {
  const actions = requestActions<Params, MainlandShopResult<Data> | undefined>()('request', type);
  return function* load({ params }: Start<Params>) {
    const doing = actions.request_isRequesting();
    yield* put(doing);
    notify(params, doing);
    const { body, paramsError } = yield* request(() => operation(params));
    const result = body
      ? actions.request_requestSuccess(dataOf(body) && body)
      : actions.request_requestError(paramsError ?? '请求失败');
    notify(params, result);
    yield* put(result);
  };
};

const {
  getFilterData,
  getProductCountByCountryIds,
  getProductCountByTopicIds,
  getProductCountByFilterConditionsModel,
} = mainlandShopApi;

export const filterData = createWorker(
  'filter_Data',
  getFilterData,
  ({ callBack }: FilterDataParams, phase) => safeCall(callBack, phase),
);
export const productCountByCountryIds = createWorker('productCountByCountryIds', getProductCountByCountryIds);
export const productCountByTopicIds = createWorker('productCountByTopicIds', getProductCountByTopicIds);
export const productCountByFilterConditions = createWorker(
  'productCountByFilterConditions',
  getProductCountByFilterConditionsModel,
  ({ callBack }: CountMatches, { responseData }) => responseData && safeCall(callBack, responseData),
);

export const wineSelectionFilterData = createWorker(
  'wineSelectionFilter_Data',
  getFilterData,
  ({ callBack, callBackFailFn }: FilterSectionsParams, phase) => {
    if (phase.responseData?.ResultData) safeCall(callBack, phase.responseData.ResultData);
    else if (hasEnded(phase)) safeCall(callBackFailFn);
  },
);
export const wineSelectionProductCountByCountryIds = createWorker(
  'wineSelectionProductCountByCountryIds',
  getProductCountByCountryIds,
);
export const wineSelectionProductCountByTopicIds = createWorker(
  'wineSelectionProductCountByTopicIds',
  getProductCountByTopicIds,
);
export const wineSelectionProductCountByFilterConditions = createWorker(
  'wineSelectionProductCountByFilterConditions',
  getProductCountByFilterConditionsModel,
);
