import { requstCode } from '@/constants/hkReplies';
import { hkAPI } from '../api/hkAPI';
import { flow, messageOf, needsBody, needsSuccess, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

const latest = true;

export const productListWatchers = [
  flow(
    actions.requstTopicProductsListDataActionStartCreate,
    ({ params }) => hkAPI.getSaleProductListByCondition(params),
    {
      // This flow alone takes the code only as a number.
      test: reply =>
        needsBody(reply) ?? (reply.data?.code === requstCode.success ? undefined : messageOf(reply.data)),
      report: toCallbackPair,
      latest,
    },
  ),
  flow(
    actions.requstSeriesProductsActionStartCreate,
    ({ params }) => hkAPI.getSaleProductListByCondition(params),
    { test: needsSuccess, report: toCallbackPair },
  ),
  flow(actions.topicListTopicIconDataActionStartCreate, ({ params }) => hkAPI.requstTopicIconData(params), {
    latest,
  }),
  flow(actions.requstPushListPageDataActionStartCreate, ({ params }) => hkAPI.getHomePushWineList(params), {
    latest,
  }),
];
