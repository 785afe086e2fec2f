import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { AdvertItem, ScreenAdvertModel } from './records';

export interface ScreenAdvertParams extends RequestCallbacks<ScreenAdvertModel> {
  /** Empty for a guest. */
  userName: string;
  /** When the app was first used, in milliseconds. */
  time: number | '';
}

export interface BannerParams extends RequestCallbacks<AdvertItem[]> {
  code: string;
}

export const appScreenAdvertActions = {
  ...requestActions<ScreenAdvertParams, ScreenAdvertModel>()('appScreenAdvert'),
  /** Cancels the launch advert request; none of its callbacks is called. */
  appScreenAdvert_requestCancel: () => ({ type: 'appScreenAdvert_REQUEST_Cancel' }) as const,
  getBannerAd_requestStart: (params: BannerParams) =>
    ({ type: 'getBannerAd_REQUEST_START', params }) as const,
};

export type AppScreenAdvertAction = ActionsOf<typeof appScreenAdvertActions>;
