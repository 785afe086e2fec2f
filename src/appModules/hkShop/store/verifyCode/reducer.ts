import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

/** The picture code of the older pages; its key is so spelt. */
export const iamgeCodeStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  validateCodeEncrypt: null as string | null,
  imageCode: null as string | null,
});

export const imageCodeStore = startsAs({
  getImageCodeState: LoadDataStateCode.RefreshToGetMore,
  checkImageCodeState: LoadDataStateCode.RefreshToGetMore,
  codeSign: null as string | null,
  imageCode: null as string | null,
});

/** `ResultData` counts the seconds until another SMS may be asked for. */
export const codeByMobileStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  startTime: 0,
  ResultData: 0,
});
export const loginCodeByMobileStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  startTime: 0,
  ResultData: 0,
});
