import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { ActivityZoneAction } from './actions';

interface ActivityZoneStore {
  statusCode: StoreStatusCode;
  /** Set only after a failure. */
  statusTip?: string;
  errorMessage: string | null;
  ActivityList: unknown[];
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: ActivityZoneStore = { statusCode: IDLE, errorMessage: null, ActivityList: [] };

export const activityZoneStore = sliceReducer(
  initialState,
  (slice, action: ActivityZoneAction): ActivityZoneStore => {
    switch (action.type) {
      case 'activityZone_REQUEST_DOING':
        return { ...slice, statusCode: DOING, errorMessage: null };
      case 'activityZone_REQUEST_DONE':
        return { ...slice, statusCode: DONE, ActivityList: action.responseData };
      case 'activityZone_REQUEST_ERROR':
        return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage ?? null };
      default:
        return slice;
    }
  },
);
