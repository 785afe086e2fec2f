import type { MessageCategory } from './records';

/** All messages that wait to be read. */
export const unreadIn = (categories: Pick<MessageCategory, 'UnReadCount'>[]) =>
  categories.reduce((sum, { UnReadCount }) => sum + (UnReadCount || 0), 0);
