import { reportError } from '@/platform/reportError';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { SaleProductType } from '../../constants/SaleProductType';
import { AsyncActionStateCode } from '../session/userBaseInfoUtil';
import type { ConditionValue } from './types';

const MAX_WORDS = 10;
const allChannels = [SaleProductType.SPOT, SaleProductType.FUTURE, SaleProductType.FCL];

const keysOf = (channels: readonly ConditionValue[]) =>
  (channels.length ? channels : allChannels).map(channel => `RN_MarvessanShop_searchHistoryData${channel}`);

const read = async (key: string) => {
  const words = await KeyValueStore.get<string[]>(key).catch(() => null);
  return Array.isArray(words) ? words : [];
};

/** The words searched in each sale channel, newest first. No channels means all three. */
export const searchHistoryUtil = {
  /** A word that a list holds already keeps its place. `done` is called for each list that was written. */
  async pushWithAllType(channels: readonly ConditionValue[], word: string, done?: (code: string) => void) {
    const push = async (key: string) => {
      const words = await read(key);
      if (words.includes(word)) return;
      await KeyValueStore.save(key, [word, ...words].slice(0, MAX_WORDS)).then(
        () => done?.(AsyncActionStateCode.success),
        () => done?.(AsyncActionStateCode.fail),
      );
    };
    await Promise.all(keysOf(channels).map(push));
  },

  async getSearchHistoryWithAllType(channels: readonly ConditionValue[], done: (words: string[]) => void) {
    const lists = await Promise.all(keysOf(channels).slice(0, 3).map(read));
    done([...new Set(lists.flat())].filter(Boolean));
  },

  async removeHistoryWithAllType(channels: readonly ConditionValue[]) {
    await Promise.all(keysOf(channels).map(key => KeyValueStore.delete(key).catch(reportError)));
  },
};
