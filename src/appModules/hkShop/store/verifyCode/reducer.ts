import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import {
  checkImageCodeTypes,
  codeByMobileTypes,
  getImageCodeTypes,
  loginCodeByMobileTypes,
  olderImageCodeTypes,
} from '../actionTypes';
import type { Phase } from '../kit/phases';
import { inState, loaded, notLoaded, reducerOf } from '../kit/slices';
import type { ImageCode, OlderImageCode } from './types';

const { RefreshToGetMore, LoadingData, LoadSuccess, NetworkError } = LoadDataStateCode;
const RESEND_SECONDS = 120;
const noText = null as string | null;

export const imageCodeStore = reducerOf(
  {
    getImageCodeState: RefreshToGetMore as LoadDataStateCode,
    checkImageCodeState: RefreshToGetMore as LoadDataStateCode,
    codeSign: noText,
    imageCode: noText,
  },
  {
    [getImageCodeTypes.requsting]: () => ({
      getImageCodeState: LoadingData,
      imageCode: null,
      codeSign: null,
    }),
    [getImageCodeTypes.success]: (_, { res: { object } }: Phase<HKApiResponse<ImageCode>>) =>
      object?.img
        ? { getImageCodeState: LoadSuccess, imageCode: object.img, codeSign: object.codeSign ?? null }
        : { getImageCodeState: NetworkError },
    [getImageCodeTypes.error]: () => ({ getImageCodeState: NetworkError }),
    [checkImageCodeTypes.requsting]: () => ({ checkImageCodeState: LoadingData }),
    [checkImageCodeTypes.success]: () => ({ checkImageCodeState: LoadSuccess }),
    [checkImageCodeTypes.error]: () => ({ checkImageCodeState: NetworkError }),
  },
);

const withoutImage = (state: LoadDataStateCode) => ({ ...inState(state), imageCode: noText });

/** The older captcha. Misspelt, but a key of the store. */
export const iamgeCodeStore = reducerOf(
  { ...withoutImage(RefreshToGetMore), validateCodeEncrypt: noText },
  {
    [olderImageCodeTypes.requsting]: () => withoutImage(LoadingData),
    [olderImageCodeTypes.success]: (_, { res }: Phase<OlderImageCode[]>) => {
      const { imageCode, validateCodeEncrypt = null } = res[0] ?? {};
      return imageCode
        ? { ...inState(LoadSuccess), imageCode, validateCodeEncrypt }
        : withoutImage(RefreshToGetMore);
    },
    [olderImageCodeTypes.error]: () => withoutImage(NetworkError),
  },
);

/** `ResultData` is the seconds until another code may be sent. Measured from `startTime`, late ticks don't drift. */
const countdownSlice = (types: typeof codeByMobileTypes) =>
  reducerOf(
    { ...notLoaded(0), startTime: 0 },
    {
      [types.requsting]: () => ({ ...inState(LoadingData), ResultData: RESEND_SECONDS }),
      [types.success]: ({ startTime }, { res }: Phase) => ({
        ...loaded(RESEND_SECONDS),
        startTime: res ? Date.now() : startTime,
      }),
      [types.error]: () => ({ ...inState(NetworkError), ResultData: 0 }),
      [types.countdown]: ({ startTime, ResultData }) => {
        const left = RESEND_SECONDS - Math.trunc((Date.now() - startTime) / 1000);
        return loaded(left > 0 && ResultData > 0 ? left : 0);
      },
      [types.reset]: () => notLoaded(0),
    },
  );

export const codeByMobileStore = countdownSlice(codeByMobileTypes);
export const loginCodeByMobileStore = countdownSlice(loginCodeByMobileTypes);
