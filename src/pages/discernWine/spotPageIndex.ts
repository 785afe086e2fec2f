/** The tabs of the record list: recognised, waiting for manual recognition, not recognised. */
export const spotPageIndex = { spoted: 0, spotting: 1, noSpot: 2 } as const;
