/** An advert of a carousel. */
export interface AdvertItem {
  PictureUrl?: string;
  ImageUrl?: string;
  VideoUrl?: string;
  Title?: string;
  Content?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  LinkURL?: string;
  Url?: string;
  /** The text and link of a home page tile. */
  AppLinkUrl?: string;
  MainTitle?: string;
  Text?: string;
  showNavBar?: boolean;
  PictureWidth?: number;
  PictureHeight?: number;
}

/** The full-screen launch advert. */
export interface ScreenAdvertModel {
  AppFullPictureUrl: string;
  SkipTime?: number;
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  LinkURL?: string;
  JumpBtnText?: string;
  JumpBtnTextColor?: string;
  JumpBtnTextFontSize?: number;
  JumpBtnBackgroundColor?: string;
}
