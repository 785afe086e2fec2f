import { hkAPI } from '../api/hkAPI';
import { flow, messageOf, needsSuccess } from '../kit/flow';
import * as actions from './actions';

export const spellSaleWatchers = [
  flow(actions.getSpellSaleProductListStart, ({ params }) => hkAPI.getSpellSaleProducts(params), {
    test: reply => needsSuccess(reply) && messageOf(reply.data, '网络请求失败，请稍候再试'),
    report: ({ callbackSuccess, callbackError }, { body, error }) =>
      error === undefined ? callbackSuccess?.(body) : callbackError?.(error, body),
  }),
];
