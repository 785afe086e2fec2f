/*
 * Holds the number shown for the cart and the state of two requests, counting the cart and adding
 * to it. Each request has its own tip, code and error message, so a failed add doesn't disturb the
 * count. The number changes only through a count's result or a logout; a successful add leaves it
 * alone until a new count is requested.
 */
import type { Logout } from '@/store/accountIndex/actions';
import { StoreStatusCode, sliceReducer, statusTips } from '@/store/kit/slice';
import type { CartAction } from './actions';

interface CartStore {
  /** The shop cart itself is a web page; the app shows only how much it holds. */
  cartProductSum: number;
  cartProductSumStatusTip: string;
  cartProductSumStatusCode: StoreStatusCode;
  cartProductSumErrorMessage: string | null;
  cartAddOrUpdateProductNumStatusTip: string;
  cartAddOrUpdateProductNumStatusCode: StoreStatusCode;
  cartAddOrUpdateProductNumErrorMessage: string | null;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

/**
 * Sets tip and code from one value, so that the text can't disagree with the status.
 */
const countStatus = (code: keyof typeof statusTips) => ({
  cartProductSumStatusTip: statusTips[code],
  cartProductSumStatusCode: code,
});
const addStatus = (code: keyof typeof statusTips) => ({
  cartAddOrUpdateProductNumStatusTip: statusTips[code],
  cartAddOrUpdateProductNumStatusCode: code,
});

const initialState: CartStore = {
  cartProductSum: 0,
  ...countStatus(IDLE),
  cartProductSumErrorMessage: null,
  ...addStatus(IDLE),
  cartAddOrUpdateProductNumErrorMessage: null,
};

export const cartStore = sliceReducer(initialState, (slice, action: CartAction | Logout): CartStore => {
  switch (action.type) {
    case 'cartProductSum_REQUEST_DOING':
      // The old number stays on show while the new one loads; only the error is cleared.
      return { ...slice, ...countStatus(DOING), cartProductSumErrorMessage: null };
    case 'cartProductSum_REQUEST_DONE':
      return { ...slice, ...countStatus(DONE), cartProductSum: action.responseData.ProductCount };
    case 'cartProductSum_REQUEST_ERROR':
      // A failed count shows 0 instead of the old number, which is also how a guest ends up with
      // an empty cart.
      return {
        ...slice,
        ...countStatus(FAILED),
        cartProductSum: 0,
        cartProductSumErrorMessage: action.errorMessage ?? null,
      };
    // The number belonged to the member who has just left.
    case 'account_init_LoginStateFlase':
      return { ...slice, cartProductSum: 0 };
    case 'cartAddOrUpdateProductNum_REQUEST_DOING':
      return { ...slice, ...addStatus(DOING), cartAddOrUpdateProductNumErrorMessage: null };
    case 'cartAddOrUpdateProductNum_REQUEST_DONE':
      return { ...slice, ...addStatus(DONE) };
    case 'cartAddOrUpdateProductNum_REQUEST_ERROR':
      return {
        ...slice,
        ...addStatus(FAILED),
        cartAddOrUpdateProductNumErrorMessage: action.errorMessage ?? null,
      };
    default:
      return slice;
  }
});
