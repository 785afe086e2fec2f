import { phasesOf } from '../kit/phases';

/** An advert as the server delivers it; it leads to `appRnUrl`, or to `pageName` with `params`. */
export interface HomeAd {
  appPicUrl: string;
  appRnUrl?: string;
  pageName?: string;
  params?: object;
}

export const homeAdDataActionTypes = phasesOf('homeAdData');

export const homeAdDataActionStartCreate = () =>
  ({ type: homeAdDataActionTypes.start, subApp: 'hkShop' }) as const;
export const homeAdDataActionRequstingCreate = () => ({ type: homeAdDataActionTypes.requsting });
export const homeAdDataActionSuccessCreate = (params: HomeAd[]) => ({
  type: homeAdDataActionTypes.success,
  params,
});
export const homeAdDataActionErrorCreate = (params: string) => ({
  type: homeAdDataActionTypes.error,
  params,
});

export type HomeAdAction = ReturnType<
  | typeof homeAdDataActionStartCreate
  | typeof homeAdDataActionRequstingCreate
  | typeof homeAdDataActionSuccessCreate
  | typeof homeAdDataActionErrorCreate
>;
