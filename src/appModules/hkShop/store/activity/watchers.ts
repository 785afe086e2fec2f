import { hkAPI } from '../api/hkAPI';
import { flow } from '../kit/flow';
import * as actions from './actions';

export const activityWatchers = [
  flow(
    actions.getActiviteTitlePicByCodeActionStartCreate,
    ({ params }) => hkAPI.getActiviteTitlePicByCode(params),
    { latest: true },
  ),
  flow(
    actions.requstActiviteProductListByCodeActionStartCreate,
    ({ params }) => hkAPI.getSaleProductByCodeNew(params),
    { latest: true },
  ),
];
