/** A kind of messages, with its newest one. */
export interface MessageCategory {
  Type: number;
  UnReadCount: number;
  Description: string;
  Date: string;
  IconUrl: string;
  IconColor: string;
  AccountId: number | null;
  Title?: string;
  /** Of the member's own adviser, `Type` 2. */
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
  /** Of all pages. */
  Total: number;
}
