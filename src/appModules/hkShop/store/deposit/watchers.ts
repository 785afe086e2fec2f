import { hkAPI } from '../api/hkAPI';
import {
  flow,
  mapBody,
  messageOf,
  needsBody,
  needsObject,
  needsSuccess,
  type Outcome,
  withOutcome,
} from '../kit/flow';
import * as actions from './actions';

const report = <Body>(
  { params }: { params: actions.DepositCallbacks<NoInfer<Body>> },
  outcome: Outcome<Body>,
) =>
  outcome.error === undefined
    ? params.successCallBack?.(outcome.body)
    : params.errorCallBack?.(withOutcome({ errorMsg: outcome.error }, outcome));

const submits = {
  Price: hkAPI.deliverySubmitByPrice,
  Point: hkAPI.deliverySubmitByPoint,
  Free: hkAPI.deliverySubmitByFree,
  ConfirmOrder: hkAPI.confirmOrderSubmit,
};

export const depositWatchers = [
  flow(actions.checkDeliveryProductActionStartCreate, ({ params }) => hkAPI.checkDeliveryProduct(params), {
    test: needsObject,
    report: (start, outcome) =>
      report(
        start,
        mapBody(outcome, ({ object = {} }) => object),
      ),
  }),
  flow(actions.deliverySubmitActionStartCreate, ({ params }) => submits[params.deliverySubmitType](params), {
    test: needsSuccess,
    report,
  }),
  flow(actions.cancelDeliveryActionStartCreate, ({ params }) => hkAPI.cancelDelivery(params.deliveryId), {
    report,
  }),
  flow(
    actions.checkDeliveryIsPayActionStartCreate,
    ({ params }) => hkAPI.checkDeliveryIsPay(params.depositId),
    { test: reply => needsBody(reply) && messageOf(reply.data), report },
  ),
  flow(actions.getCanSelfGetTimeActionStartCreate, hkAPI.getCanSelfGetTime, { report }),
];
