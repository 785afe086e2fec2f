import { SaleProductType } from '../../constants/SaleProductType';
import { hkAPI } from '../api/hkAPI';
import { flow, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

const { SPOT, FUTURE, FCL } = SaleProductType;
const latest = true;

export const homeWatchers = [
  flow(actions.homeAdDataActionStartCreate, hkAPI.requstHomeAdData, { latest }),
  flow(actions.homePushWineListDataActionStartCreate, hkAPI.requstHomePushWineList, { latest }),
  flow(actions.homeTopicIconDataActionStartCreate, () => hkAPI.requstHomeTopicIconData(SPOT), { latest }),
  flow(actions.futureTopicIconDataActionStartCreate, () => hkAPI.requstTopicIconData(FUTURE), { latest }),
  flow(actions.boxTopicIconDataActionStartCreate, () => hkAPI.requstTopicIconData(FCL), { latest }),
  flow(actions.homeTopicProductsDataActionStartCreate, ({ params }) => hkAPI.getMainPageTopic(params), {
    latest,
  }),
  flow(
    actions.homeRecommendProductsDataActionStartCreate,
    ({ params }) => hkAPI.getHomePushWineList(params),
    { latest },
  ),
  flow(
    actions.requstFutureHomeProductsListDataActionStartCreate,
    ({ params }) => hkAPI.getSaleProductListByCondition(params),
    { latest },
  ),
  flow(
    actions.requstBoxHomeProductsListDataActionStartCreate,
    ({ params }) => hkAPI.getSaleProductListByCondition(params),
    { report: toCallbackPair, latest },
  ),
];
