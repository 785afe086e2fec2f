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
  /** Where the home page's tiles find their words and their link. */
  AppLinkUrl?: string;
  MainTitle?: string;
  Text?: string;
  showNavBar?: boolean;
  PictureWidth?: number;
  PictureHeight?: number;
}

/** The advert over the whole screen at launch. */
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
