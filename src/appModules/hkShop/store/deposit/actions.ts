import type { HKApiResponse } from '@/store/api/records';
import { startOf } from '../kit/creators';
import type { HKDepositPayState } from '../order/types';
import type {
  ConfirmOrderParams,
  DeliveryCheckParams,
  DeliveryCheckResult,
  DeliveryParams,
  DeliverySubmitType,
  SelfGetDay,
} from './types';

export interface DepositCallbacks<Result> {
  successCallBack?: (result: Result) => void;
  errorCallBack?: (error: { errorMsg: string }) => void;
}

/** These flows put no actions; they report through the callbacks in their params. */
const depositStart = <Params, Result>(name: string) =>
  startOf<Params & DepositCallbacks<Result>>({ start: `${name}_hk_start` });

export const checkDeliveryProductActionStartCreate = depositStart<DeliveryCheckParams, DeliveryCheckResult>(
  'checkDeliveryProduct',
);

/** With "Price", the response's `message` is the serial number with which the fee is paid. */
export const deliverySubmitActionStartCreate = depositStart<
  DeliveryParams & ConfirmOrderParams & { deliverySubmitType: DeliverySubmitType },
  HKApiResponse<HKDepositPayState>
>('deliverySubmit');

export const cancelDeliveryActionStartCreate = depositStart<{ deliveryId: number }, HKApiResponse>(
  'cancelDelivery',
);

export const checkDeliveryIsPayActionStartCreate = depositStart<{ depositId: number }, HKApiResponse>(
  'checkDeliveryIsPay',
);

export const getCanSelfGetTimeActionStartCreate = depositStart<unknown, HKApiResponse<SelfGetDay[]>>(
  'getCanSelfGetTime',
);
