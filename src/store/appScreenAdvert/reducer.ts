/*
 * Reduces the launch advert's request actions to a status, the advert and an error message. Each
 * case copies the slice and replaces only its own fields, so an error leaves an earlier advert in
 * place.
 */
import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { AppScreenAdvertAction } from './actions';
import type { ScreenAdvertModel } from './records';

interface AppScreenAdvertStore {
  statusTip: string;
  statusCode: StoreStatusCode;
  advertModel: ScreenAdvertModel | null;
  errorMessage: string | null;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: AppScreenAdvertStore = {
  ...statusOf(IDLE),
  advertModel: null,
  errorMessage: null,
};

/** The workers return adverts by callback and never fill this slice. */
export const appScreenAdvertStore = sliceReducer(
  initialState,
  (slice, action: AppScreenAdvertAction): AppScreenAdvertStore => {
    switch (action.type) {
      case 'appScreenAdvert_REQUEST_DOING':
        return { ...slice, ...statusOf(DOING) };
      case 'appScreenAdvert_REQUEST_DONE':
        return { ...slice, ...statusOf(DONE), advertModel: action.responseData };
      case 'appScreenAdvert_REQUEST_ERROR':
        // The field holds null, not undefined, when the error has no text.
        return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage ?? null };
      // The start, the cancel and the banner action end here and get the same object back, so
      // nothing counts as changed.
      default:
        return slice;
    }
  },
);
