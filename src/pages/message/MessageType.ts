export const MessageType = {
  LOGISTICS: 0,
  ACTIVITY: 1,
  ADVISER: 2,
  RECOGNITION: 3,
  POINTS: 4,
  ACCOUNT: 5,
  ARTICLE: 6,
  FUTURES: 7,
} as const;
