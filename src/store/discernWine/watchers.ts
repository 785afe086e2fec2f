import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { discernWineActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const discernWineWatchers = [
  watchWithCancel(actions.requestDiscernWine, actions.cancelRequestDiscernWine, work('recogniseLabel')),
  watch(actions.getCouponsStart, work('loadCoupons')),
  watchWithCancel(
    actions.requestUpload_artificialRecognition,
    actions.cancelRequestUpload_artificialRecognition,
    work('uploadForManualRecognition'),
  ),
];
