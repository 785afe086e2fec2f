import type { Logout } from '@/store/accountIndex/actions';
import { StoreStatusCode, sliceReducer } from '@/store/kit/slice';
import type { WineLabelSearchRecordAction } from '@/store/wineLabelSearchRecord/actions';
import type { DiscernWineAction } from './actions';

const { IDLE, DOING, DONE, FAILED, CANCELLED } = StoreStatusCode;

interface DiscernWineStore {
  statusCode: StoreStatusCode;
  statusTip: string;
  errorMessage: string | null;
  getCouponsReqStatusCode: StoreStatusCode;
  getCouponsReqErr: string | null;
  /** Recognised wines that the user hasn't viewed. */
  searchRecordUnReadCount: number;
}

const initialState: DiscernWineStore = {
  statusCode: IDLE,
  statusTip: '点击识别',
  errorMessage: null,
  getCouponsReqStatusCode: IDLE,
  getCouponsReqErr: null,
  searchRecordUnReadCount: 0,
};

export const discernWineStore = sliceReducer(
  initialState,
  (slice, action: DiscernWineAction | WineLabelSearchRecordAction | Logout): DiscernWineStore => {
    switch (action.type) {
      case 'DISCERNWINE_DOING':
        return { ...slice, statusTip: '正在识别中...', statusCode: DOING };
      case 'DISCERNWINE_DONE':
        return { ...slice, statusTip: '识别成功', statusCode: DONE };
      case 'DISCERNWINE_ERROR':
        return { ...slice, statusTip: '识别出错', statusCode: FAILED, errorMessage: action.errorMessage };
      case 'CANCEL_REQUEST_DISCERNWINE':
        return { ...slice, statusTip: '识别取消', statusCode: CANCELLED };
      case 'GETTING_COUPONS':
        return { ...slice, getCouponsReqStatusCode: DOING };
      case 'GET_COUPONS_SUCCESS':
        return { ...slice, getCouponsReqStatusCode: DONE };
      case 'GET_COUPONS_ERROR':
        return { ...slice, getCouponsReqStatusCode: FAILED, getCouponsReqErr: action.err };
      case 'getWineLabelSearchRecordUnReadCount_REQUEST_DONE':
        return { ...slice, searchRecordUnReadCount: action.responseData };
      case 'account_init_LoginStateFlase':
        return { ...slice, searchRecordUnReadCount: 0 };
      default:
        return slice;
    }
  },
);

interface ArtificialRecognitionUploadStore {
  statusCode: StoreStatusCode;
  statusTip: string;
  responseData: object | null;
  errorMessage: string | null;
}

const nothingUploaded: ArtificialRecognitionUploadStore = {
  statusCode: IDLE,
  statusTip: '点击上传',
  responseData: null,
  errorMessage: null,
};

export const artificialRecognitionUploadStore = sliceReducer(
  nothingUploaded,
  (slice, action: DiscernWineAction): ArtificialRecognitionUploadStore => {
    switch (action.type) {
      case 'UPLOAD_DOING_artificialRecognition':
        return { ...slice, statusTip: '正在上传中...', statusCode: DOING, responseData: null };
      case 'UPLOAD_DONE_artificialRecognition':
        return { ...slice, statusTip: '上传完毕', statusCode: DONE, responseData: action.responseData };
      case 'UPLOAD_ERROR_artificialRecognition':
        return { ...slice, statusTip: '上传出错', statusCode: FAILED, errorMessage: action.errorMessage };
      case 'CANCEL_REQUEST_UPLOAD_artificialRecognition':
        return { ...slice, statusTip: '上传取消', statusCode: CANCELLED };
      default:
        return slice;
    }
  },
);
