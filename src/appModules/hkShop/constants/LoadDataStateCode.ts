/** How far the data of a list or slice has come. */
export const LoadDataStateCode = {
  /** Nothing loaded yet, or a load to repeat. */
  RefreshToGetMore: 'LoadDataStateCode_RefreshToGetMore',
  NetworkError: 'LoadDataStateCode_NetworkError',
  LoadingData: 'LoadDataStateCode_LoadingData',
  LoadSuccess: 'LoadDataStateCode_LoadSuccess',
  /** The list holds all there is. */
  NoData: 'LoadDataStateCode_NoData',
  /** There is nothing at all. */
  NoDataToAll: 'LoadDataStateCode_NoDataToAll',
} as const;
export type LoadDataStateCode = (typeof LoadDataStateCode)[keyof typeof LoadDataStateCode];
