import { requstCode } from '@/constants/hkReplies';

/** The server sends its code as a number or as text. */
export const isSuccess = (body?: { code?: number | string | null } | null) =>
  Number(body?.code) === requstCode.success;

/** The payload of a response that reports success. */
export const objectOf = <Data>(body?: { code?: number; object?: Data } | null) =>
  isSuccess(body) ? (body?.object ?? undefined) : undefined;

/** The value, when it is a list with at least one item. */
export const filled = <Item>(list?: Item[] | null) => (Array.isArray(list) && list.length ? list : undefined);

/** Added to a failure when the server may have done what it was asked, because no usable response came. */
export const unknownOutcome = { isOutcomeUnknown: true };

/** Whether a failed request may have taken effect. Read what it would have changed before sending it again. */
export const mayHaveHappened = (failure: unknown) => Object(failure).isOutcomeUnknown === true;
