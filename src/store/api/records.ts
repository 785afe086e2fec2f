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

/** A record as a server sends it: any field may be null or missing. */
export type Loose<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
