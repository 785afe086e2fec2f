import { TimeUtil } from '@/utils/TimeUtil';

type Time = number | string | null | undefined;

/** '' for a time that is missing or unreadable. */
export const formatTime = (time: Time, pattern = 'yyyy.MM.dd HH:mm') => {
  const date = new Date(time ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? '' : (TimeUtil.toString(date, pattern) ?? '');
};

export const formatDate = (time: Time) => formatTime(time, 'yyyy.MM.dd');

/** '' without a start. */
export const formatPeriod = (start: Time, end: Time) =>
  start ? `${formatDate(start)}-${formatDate(end)}` : '';
