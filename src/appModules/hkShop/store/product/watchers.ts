import { requstCode } from '@/constants/hkReplies';
import { hkAPI } from '../api/hkAPI';
import { failed, flow, mapBody, needsList, netError, toCallBack } from '../kit/flow';
import * as actions from './actions';
import type { ChannelParams } from './types';

const byChannel = ({ params }: { params: ChannelParams }) => params.saleProductType;

export const productWatchers = [
  flow(actions.requstProducetInfoActionStartCreate, ({ params }) => hkAPI.requstProducetInfo(params.params), {
    beforeSend: ({ params }) => params.callBack?.({ code: requstCode.loading }),
    report: toCallBack(netError),
    reportsFirst: true,
    latest: true,
  }),
  flow(actions.getSaleProductActionStartCreate, ({ params }) => hkAPI.getSaleProduct(params.params), {
    report: (start, outcome) =>
      toCallBack(failed)(
        start,
        mapBody(outcome, body => ({ code: requstCode.success, ...body })),
      ),
    reportsFirst: true,
  }),
  flow(actions.futureRatingAgencyActionStartCreate, ({ params }) => hkAPI.requstFutureRatingAgency(params), {
    test: needsList,
    latest: true,
  }),
  flow(
    actions.getSaleProductDeliveryActionStartCreate,
    ({ params }) => hkAPI.getSaleProductDelivery(params),
    { latest: byChannel },
  ),
  flow(actions.getBuyRulesActionStartCreate, ({ params }) => hkAPI.getBuyRules(params), {
    latest: byChannel,
  }),
  flow(actions.getDeliveryRulesActionStartCreate, hkAPI.getDeliveryRules, {
    report: toCallBack(netError),
    reportsFirst: true,
    latest: true,
  }),
];
