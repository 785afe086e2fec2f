import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { discernWineActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const discernWineWatchers = [
  watchWithCancel(actions.requestDiscernWine, actions.cancelRequestDiscernWine, worker('recogniseLabel')),
  watch(actions.getCouponsStart, worker('loadCoupons')),
  watchWithCancel(
    actions.requestUpload_artificialRecognition,
    actions.cancelRequestUpload_artificialRecognition,
    worker('uploadForManualRecognition'),
  ),
];
