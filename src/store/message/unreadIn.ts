import type { MessageCategory } from './records';

/** The number of unread messages in all categories. */
export const unreadIn = (categories: Pick<MessageCategory, 'UnReadCount'>[]) =>
  categories.reduce((sum, { UnReadCount }) => sum + (UnReadCount || 0), 0);
