/** An uploaded label photo and its recognition result. */
export interface WineLabelRecord {
  WineGuidID: string;
  /** 1: recognised. */
  State: number;
  IsRead: boolean;
  Title: string;
  EnTitle: string;
  PictureUrl: string;
  /** Recognised manually. */
  IsArtificialRecognition: boolean;
  CreateTimeStr: string;
  /** The wine's URL, with its id after "Id=" and its vintage after "year=". */
  RightUrl: string;
  UserName: string;
}

export interface WineLabelRecordPage {
  result: boolean;
  Data?: WineLabelRecord[];
  /** How many pages there are. */
  pageNum?: number;
}
