import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const discernWineSaga = () => ({
  discernWineListener: watchWithCancel(
    'REQUEST_DISCERNWINE',
    'CANCEL_REQUEST_DISCERNWINE',
    work('recogniseLabel'),
  ),
  getCouponsListener: watch('GET_COUPONS_START', work('loadCoupons')),
  artificialRecognitionUploadListener: watchWithCancel(
    'REQUEST_UPLOAD_artificialRecognition',
    'CANCEL_REQUEST_UPLOAD_artificialRecognition',
    work('askPeople'),
  ),
});
