export interface ShortVideoRecord {
  Id: string;
  Title: string;
  /** A piece of HTML. */
  Des: string;
  ListPic: string;
  SourceVideoUrl: string;
  Width?: number;
  Height?: number;
  /** Kind 9 is left out of the list. */
  LiveType: number;
  ProductId?: number | string;
  ProductType?: number | string;
}

export interface ShortVideoPage {
  VideoList?: ShortVideoRecord[];
}

export interface ShortVideoInfo {
  VideoInfo: ShortVideoRecord;
  IsFavorite: boolean;
  FavoriteCount: number;
}
