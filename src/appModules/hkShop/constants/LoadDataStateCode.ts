/** The load state of a list or slice. */
export const LoadDataStateCode = {
  /** Nothing loaded yet, or a load to repeat. */
  RefreshToGetMore: 'LoadDataStateCode_RefreshToGetMore',
  NetworkError: 'LoadDataStateCode_NetworkError',
  LoadingData: 'LoadDataStateCode_LoadingData',
  LoadSuccess: 'LoadDataStateCode_LoadSuccess',
  /** All pages are loaded. */
  NoData: 'LoadDataStateCode_NoData',
  /** The list is empty. */
  NoDataToAll: 'LoadDataStateCode_NoDataToAll',
} as const;
export type LoadDataStateCode = (typeof LoadDataStateCode)[keyof typeof LoadDataStateCode];
