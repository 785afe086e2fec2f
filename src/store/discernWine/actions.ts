import type { ActionsOf } from '@/store/kit/actions';
import type { PopupCouponItem } from '@/store/popup/records';
import type { LabelRecognition } from './records';

/** A failed upload passes no message; the page has its own. */
export interface UploadCallbacks<Reply> {
  callBackBeforeFn?: () => void;
  /** Called for any response, also one that found no wine. */
  callBackSuccessFn?: (reply: Reply) => void;
  callBackFailFn?: () => void;
}

interface CouponCallbacks {
  callbackSuccess?: (coupons: PopupCouponItem[]) => void;
  callbackError?: (message: string) => void;
}

export const discernWineActions = {
  /** Uploads a label photo for automatic recognition. */
  requestDiscernWine: (formData: FormData, callBackFnParams: UploadCallbacks<LabelRecognition> = {}) =>
    ({ type: 'REQUEST_DISCERNWINE', formData, callBackFnParams }) as const,
  cancelRequestDiscernWine: () => ({ type: 'CANCEL_REQUEST_DISCERNWINE' }) as const,
  isDiscerning: () => ({ type: 'DISCERNWINE_DOING' }) as const,
  discernSuccess: () => ({ type: 'DISCERNWINE_DONE' }) as const,
  discernError: (errorMessage: string) => ({ type: 'DISCERNWINE_ERROR', errorMessage }) as const,

  /** Uploads the photo for manual recognition. The result arrives later as a record and a message. */
  requestUpload_artificialRecognition: (formData: FormData, callBackFnParams: UploadCallbacks<object> = {}) =>
    ({ type: 'REQUEST_UPLOAD_artificialRecognition', formData, callBackFnParams }) as const,
  cancelRequestUpload_artificialRecognition: () =>
    ({ type: 'CANCEL_REQUEST_UPLOAD_artificialRecognition' }) as const,
  isUploading_artificialRecognition: () => ({ type: 'UPLOAD_DOING_artificialRecognition' }) as const,
  uploadSuccess_artificialRecognition: (responseData: object) =>
    ({ type: 'UPLOAD_DONE_artificialRecognition', responseData }) as const,
  uploadError_artificialRecognition: (errorMessage: string) =>
    ({ type: 'UPLOAD_ERROR_artificialRecognition', errorMessage }) as const,

  getCouponsStart: (reqParams: CouponCallbacks = {}) => ({ type: 'GET_COUPONS_START', reqParams }) as const,
  gettingCoupons: () => ({ type: 'GETTING_COUPONS' }) as const,
  getCouponsSuccess: (data: PopupCouponItem[]) => ({ type: 'GET_COUPONS_SUCCESS', data }) as const,
  getCouponsError: (err: string) => ({ type: 'GET_COUPONS_ERROR', err }) as const,
};

export type DiscernWineAction = ActionsOf<typeof discernWineActions>;
