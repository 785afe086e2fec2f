/** A photo of a label that was sent in, and what became of it. */
export interface WineLabelRecord {
  WineGuidID: string;
  /** 1: recognised. */
  State: number;
  IsRead: boolean;
  Title: string;
  EnTitle: string;
  PictureUrl: string;
  /** By people. */
  IsArtificialRecognition: boolean;
  CreateTimeStr: string;
  /** Of the wine, with its id behind "Id=" and its vintage behind "year=". */
  RightUrl: string;
  UserName: string;
}

export interface WineLabelRecordPage {
  result: boolean;
  Data?: WineLabelRecord[];
  /** How many pages there are. */
  pageNum?: number;
}
