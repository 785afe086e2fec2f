import type { Reply } from '@/store/api/httpClient';
import type { HKApiResponse } from '@/store/api/records';
import { hkAPI } from '../api/hkAPI';
import type { CallbackPair, WithCallBack } from '../kit/creators';
import {
  flow,
  needsList,
  needsNoRefusal,
  needsOk,
  needsSuccess,
  netError,
  type Outcome,
  toCallbackPair,
  withOutcome,
} from '../kit/flow';
import * as actions from './actions';

const { shoppingCartActions } = actions;

const statusMessages: Record<number, string> = { 404: '请求地址有误', 500: '请求服务器失败' };
const statusMessage = ({ status = 0 }: Reply<unknown>) => statusMessages[status];

/** The page reads the store in its callbacks, so these flows put their action first. */
const toCallbacksInParams = <Body>(
  { params }: { params: CallbackPair<NoInfer<Body>> },
  outcome: Outcome<Body>,
) => toCallbackPair(params, outcome);

const deleting = {
  test: (reply: Reply<unknown>) => statusMessage(reply) ?? needsNoRefusal(reply),
  report: toCallbacksInParams,
  isPrivate: true,
};

/** A refusal reaches the page as the server sent it. */
const changing = {
  test: needsSuccess,
  report: (
    { params }: { params: WithCallBack<HKApiResponse<number>> },
    outcome: Outcome<HKApiResponse<number>>,
  ) =>
    params.callBack?.(
      outcome.body?.code ? outcome.body : withOutcome(netError(outcome.error ?? ''), outcome),
    ),
};

export const cartWatchers = [
  flow(shoppingCartActions.getCartDataStart, ({ params }) => hkAPI.getCartData(params), {
    // An empty body is an empty cart; a refusal must not look like one.
    test: reply => statusMessage(reply) ?? (reply.data ? needsList(reply) : needsOk(reply)),
    report: toCallbacksInParams,
    latest: ({ params }) => params.type,
    isPrivate: true,
  }),
  flow(
    shoppingCartActions.deleteSingleProductStart,
    ({ params }) => hkAPI.deleteSingleProductFromCart(params),
    deleting,
  ),
  flow(
    shoppingCartActions.deleteProductsStart,
    ({ params }) => hkAPI.deleteProductsFromCart(params),
    deleting,
  ),
  flow(
    shoppingCartActions.updateProductQuantityStart,
    ({ params }) => hkAPI.updateCart(params.params),
    changing,
  ),
  flow(actions.addProductToCartActionStartCreate, ({ params }) => hkAPI.addProductToCart(params.params), {
    refresh: hkAPI,
    ...changing,
  }),
  flow(actions.requstCartTapNumActionStartCreate, hkAPI.requstCartTapNum, { latest: true, isPrivate: true }),
];
