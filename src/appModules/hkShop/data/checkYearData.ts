export interface Vintage {
  id: number;
  /** The text shown. */
  year: string;
  /** The `year` of list requests. */
  searchData: string;
}

/** The vintages of futures on offer. */
export const checkYearData: { ResultData: Vintage[] } = {
  ResultData: [{ id: 2, year: '2023年份', searchData: '2023' }],
};
