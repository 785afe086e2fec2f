import { type ActionsOf, requestActions } from '@/store/kit/actions';

export const activityZoneActions = requestActions<undefined, unknown[]>()('activityZone');

export type ActivityZoneAction = ActionsOf<typeof activityZoneActions>;
