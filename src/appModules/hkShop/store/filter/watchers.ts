import { SaleProductType } from '../../constants/SaleProductType';
import { hkAPI } from '../api/hkAPI';
import { flow } from '../kit/flow';
import * as actions from './actions';
import type { HKConditionParams } from './types';

const latest = true;
const getConditions = ({ params }: { params: string }) => hkAPI.getFilterData(params);
const getCount = ({ params }: { params: HKConditionParams }) => hkAPI.getSaleProductCountByCondition(params);

export const filterWatchers = [
  flow(actions.checkWineFilterDataActionStartCreate, () => hkAPI.getFilterData(SaleProductType.ALL), {
    latest,
  }),
  flow(actions.SpotTopicFilterDataActionStartCreate, getConditions, { latest }),
  flow(actions.SearchTopicFilterDataActionStartCreate, getConditions, { latest }),
  flow(actions.checkWineCountByConditionActionStartCreate, getCount, { latest }),
  flow(actions.filterWineCountByConditionActionStartCreate, getCount, { latest }),
  flow(actions.requstSearchTipNameActionStartCreate, ({ params }) => hkAPI.requstSearchTipName(params), {
    latest,
  }),
];
