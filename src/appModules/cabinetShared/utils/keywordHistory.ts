import { storage } from '@/platform/storage';

const MAX_KEYWORDS = 10;

/** A stored list of search keywords. The search pages keep it in order, newest first. */
export const keywordHistory = (key: string) => ({
  async pushHistory(list: string[]) {
    if (!Array.isArray(list)) throw new Error('参数不是数组');
    await storage.setItem(key, JSON.stringify(list.slice(0, MAX_KEYWORDS)));
  },

  async getHistory(): Promise<string[] | null> {
    const list: unknown = JSON.parse((await storage.getItem(key)) ?? 'null');
    return Array.isArray(list) ? list : null;
  },

  clearHistory: () => storage.removeItem(key),
});
