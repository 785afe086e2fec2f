import { KeyValueStore } from '@/utils/device/KeyValueStore';
import type { HKSession } from './types';

const KEY = 'RN_MarvessanHKShop_UserBaseInfo';

export const AsyncActionStateCode = {
  success: 'AsyncActionStateCode_Success',
  fail: 'AsyncActionStateCode_Fail',
  pushSuccess: 'AsyncActionStateCode_pushSuccess',
  pushFail: 'AsyncActionStateCode_pushFail',
  removeSuccess: 'AsyncActionStateCode_removeSuccess',
  removeFail: 'AsyncActionStateCode_removeFail',
} as const;

/** The session of the Hong Kong shop, kept in protected storage. */
export const userBaseInfoUtil = {
  push(session: HKSession, done: (code: string) => void) {
    KeyValueStore.save(KEY, session).then(
      () => done(AsyncActionStateCode.pushSuccess),
      () => done(AsyncActionStateCode.pushFail),
    );
  },

  getUserBaseInfo(done: (session: HKSession | null) => void) {
    KeyValueStore.get<HKSession>(KEY).then(
      session => done(session ?? null),
      () => done(null),
    );
  },

  removeUserBaseInfo(done: (code: string) => void) {
    KeyValueStore.delete(KEY).then(
      () => done(AsyncActionStateCode.removeSuccess),
      () => done(AsyncActionStateCode.removeFail),
    );
  },
};
