/** A message category, with its newest message. */
export interface MessageCategory {
  Type: number;
  UnReadCount: number;
  Description: string;
  Date: string;
  IconUrl: string;
  IconColor: string;
  AccountId: number | null;
  Title?: string;
  /** Set for the member's adviser, `Type` 2. */
  Telephone?: string;
  ExclusiveKeFuText?: string;
}

export interface MessageRecord {
  Id: number;
  Type: number;
  Title: string;
  SubTitle?: string;
  Description: string;
  PictureUrls: string[];
  Url: string;
  Date: string;
  IsRead: boolean;
  HitCount?: number;
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  topicId?: number;
}

export interface MessagePage {
  Data: MessageRecord[];
  /** The total over all pages. */
  Total: number;
}
