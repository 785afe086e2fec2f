/** The reply of every operation of the main shop API. */
export interface MainlandShopResult<Data = unknown> {
  ResultState: boolean;
  ResultCode: number;
  /** For the user, when `ResultState` is false. */
  ResultMessage: string;
  ResultData?: Data;
}

/** The reply of most operations of the Hong Kong shop. */
export interface HKApiResponse<Data = unknown> {
  /** 10001: done; 10002: refused. */
  code: number;
  object?: Data;
  message?: string;
}
