import { put } from 'typed-redux-saga';
import type { Reply } from '@/store/api/httpClient';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import { requestActions, type Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import type { CountMatches, FilterDataParams, FilterSectionsParams, Phase } from './actions';

/** All ask alike; they differ in the names of their actions and in what their screens hear. */
const asking = <Params, Data>(
  type: string,
  operation: (params: Params) => Promise<Reply<MainlandShopResult<Data>>>,
  inform: (params: Params, phase: Phase<Data>) => void = () => {},
) => {
  const actions = requestActions<Params, MainlandShopResult<Data> | undefined>()('question', type);
  return function* load({ params }: Start<Params>) {
    const doing = actions.question_isRequesting();
    yield* put(doing);
    inform(params, doing);
    const { body, paramsError } = yield* request(() => operation(params));
    const result = body
      ? actions.question_requestSuccess(dataOf(body) && body)
      : actions.question_requestError(paramsError ?? '请求失败');
    inform(params, result);
    yield* put(result);
  };
};

const {
  getFilterData,
  getProductCountByCountryIds,
  getProductCountByTopicIds,
  getProductCountByFilterConditionsModel,
} = mainlandShopApi;

export const filterData = asking('filter_Data', getFilterData, ({ callBack }: FilterDataParams, phase) =>
  safeCall(callBack, phase),
);
export const productCountByCountryIds = asking('productCountByCountryIds', getProductCountByCountryIds);
export const productCountByTopicIds = asking('productCountByTopicIds', getProductCountByTopicIds);
export const productCountByFilterConditions = asking(
  'productCountByFilterConditions',
  getProductCountByFilterConditionsModel,
  ({ callBack }: CountMatches, { responseData }) => responseData && safeCall(callBack, responseData),
);

export const wineSelectionFilterData = asking(
  'wineSelectionFilter_Data',
  getFilterData,
  ({ callBack }: FilterSectionsParams, { responseData }) =>
    responseData?.ResultData && safeCall(callBack, responseData.ResultData),
);
export const wineSelectionProductCountByCountryIds = asking(
  'wineSelectionProductCountByCountryIds',
  getProductCountByCountryIds,
);
export const wineSelectionProductCountByTopicIds = asking(
  'wineSelectionProductCountByTopicIds',
  getProductCountByTopicIds,
);
export const wineSelectionProductCountByFilterConditions = asking(
  'wineSelectionProductCountByFilterConditions',
  getProductCountByFilterConditionsModel,
);
