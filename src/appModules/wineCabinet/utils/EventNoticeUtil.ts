import { eventBus } from '@/utils/eventBus';
import { type ChooseWineParams, EventNames } from '../constants/events';

export const EventNoticeUtil = {
  /** Opens the one choose-wine sheet, which lies above all cabinet pages. */
  showChooseWineModal: (params: ChooseWineParams) =>
    eventBus.emit(EventNames.Cabinet_NOTICE_OPERATIONS, {
      component: 'chooseWineModal',
      type: 'show',
      params,
    }),
};
