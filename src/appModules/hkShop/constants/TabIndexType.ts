/** The cart page's tab for each sale channel. */
export const TabIndexType = { SPOT: 0, FCL: 1, FUTURE: 2 } as const;
export type TabIndexType = (typeof TabIndexType)[keyof typeof TabIndexType];
