/*
 * Defines the actions for the wine list, the layers, the filters, the keyword search and the
 * detail of one wine. Each phaseActions call names a creator stem and a type stem; the workers
 * look phases up by the first, and the reducer switches on types made from the second, such as
 * GET_CABINET_WINES_START. The type arguments fix what a request takes and what its success
 * carries.
 */
import { phaseActions, plainAction, type WithCode } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { Id } from '@/store/api/params';
import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { FilterParams, KeywordSearchParams, WinePageParams } from '../api/params';
import type {
  CabinetLayersResult,
  CabinetProductModel,
  CabinetWineItem,
  CountedPage,
  SearchedWine,
} from '../api/records';
import type { CabinetFilterModel } from './CollectWineFilterService';

export const CollectWineActions = subAppActions('wineCabinet', {
  ...phaseActions<WinePageParams, CountedPage<CabinetWineItem>, WithCode>()(
    'getCabinetWineList',
    'GET_CABINET_WINES',
  ),
  ...phaseActions<object, CabinetLayersResult, WithCode>()(
    'getCabinetWineLayerList',
    'GET_CABINET_WINES_Layer',
  ),
  ...phaseActions<FilterParams, CabinetFilterModel, WithCode>()('getFilterGroups', 'GET_FILTER_GROUPS'),
  ...phaseActions<FilterParams, { count: number }, WithCode>()(
    'getResultCountByFilters',
    'GET_RESULT_COUNT_BY_FILTERS',
  ),
  ...phaseActions<KeywordSearchParams, CountedPage<SearchedWine>>()(
    'getCabinetWinesByKeyword',
    'GET_CABINET_WINES_BY_KEYWORD',
  ),
  getCabinetWineListRequestCancel: plainAction('GET_CABINET_WINES_CANCEL'),
  getCabinetWineLayerListRequestCancel: plainAction('GET_CABINET_WINES_Layer_CANCEL'),
  clearCabinetWineList: plainAction('CLEAR_CABINET_WINES'),
});

/**
 * The reducer's switch narrows on this union, so a changed type string shows up there as a type
 * error.
 */
export type CollectWineAction = ActionsOf<typeof CollectWineActions>;

/**
 * Params and callbacks travel in one object, which is itself the action's params. The product id
 * is therefore at action.params.params.productId.
 */
export interface ProductInfoRequest extends RequestCallbacks<CabinetProductModel> {
  params: { productId: Id };
}

/** The detail of one wine, for the current cabinet. */
export const productActions = subAppActions('wineCabinet', {
  GetListData_RequestStart: (params: ProductInfoRequest) =>
    ({ type: 'GetProductInfo_RequestStart_Product_Cabinet', params }) as const,
  GetListData_RequestCancel: plainAction('GetProductInfo_RequestCancel_Product_Cabinet'),
});
