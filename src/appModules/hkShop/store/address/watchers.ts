import { requstCode } from '@/constants/hkReplies';
import { hkAPI } from '../api/hkAPI';
import {
  failed,
  flow,
  mapBody,
  needsBody,
  needsList,
  needsNoRefusal,
  netError,
  toCallBack,
  withOutcome,
} from '../kit/flow';
import * as actions from './actions';

const code = requstCode.success;
const editing = { refresh: hkAPI, reportsFirst: true };

export const addressWatchers = [
  flow(actions.requstAddressListActionStartCreate, hkAPI.getUserAddressList, {
    refresh: hkAPI,
    test: needsList,
    report: (start, outcome) =>
      toCallBack(netError)(
        start,
        mapBody(outcome, object => ({ code, object })),
      ),
    latest: true,
    isPrivate: true,
  }),
  flow(actions.addNewUserAddressActionStartCreate, ({ params }) => hkAPI.addNewUserAddress(params.params), {
    ...editing,
    test: reply => needsBody(reply) ?? needsNoRefusal(reply),
    report: ({ params }, outcome) =>
      params.callBack?.(
        outcome.error === undefined
          ? { code, data: outcome.body }
          : withOutcome({ code: requstCode.fail, data: outcome.error }, outcome),
      ),
  }),
  flow(actions.editUserAddressActionStartCreate, ({ params }) => hkAPI.editUserAddress(params.params), {
    ...editing,
    report: toCallBack(failed),
  }),
  flow(actions.deleteUserAddressActionStartCreate, ({ params }) => hkAPI.deleteUserAddress(params.params), {
    ...editing,
    report: toCallBack(failed),
  }),
  flow(
    actions.setUserDefaultAddressActionStartCreate,
    ({ params }) => hkAPI.setUserDefaultAddress(params.params),
    {
      ...editing,
      test: needsNoRefusal,
      report: (start, outcome) =>
        toCallBack(failed)(
          start,
          mapBody(outcome, data => ({ code, data })),
        ),
    },
  ),
];
