import type { AccessLogPage } from '@/appModules/wineCabinet/store/api/records';
import { pageOf } from '../../mall/catalogue';
import { page } from '../../routing';
import { cabinetApi, decline, type Fields } from '../api';
import { cabinetsOf, dayOf } from '../cabinets';
import { calendar } from '../calendar';
import { summaryOf } from '../wines';

const NOTE_LENGTH = 30;
const idOf = (day: string) => Number(day.replaceAll('-', ''));

export default [
  cabinetApi<Fields<'type' | 'dateTime' | 'pageIndex'>>(
    '/Calendar/GetAccessLogsByCabinetAndDate',
    ({ cabinet, body }): AccessLogPage => {
      const lastDay = /^\d{4}-\d\d-\d\d/.exec(body.dateTime ?? '')?.[0] ?? dayOf(0);
      const accesses = cabinet.accesses.filter(
        ({ day, isStored }) => day <= lastDay && (body.type === '0' || body.type === (isStored ? '1' : '2')),
      );
      // The chosen day heads the list even when nothing happened on it.
      const days = accesses.length
        ? [...new Set([lastDay, ...accesses.map(({ day }) => day)])].sort().reverse()
        : [];
      return {
        listData: pageOf(days, body.pageIndex).map(day => ({
          id: idOf(day),
          logDate: day,
          logDateStr: day.replace(/(\d+)-(\d+)-(\d+)/, '$1年$2月$3日'),
          logContent: cabinet.notes[day] ?? '',
          noticeText: '当天没有存取记录',
          accesses: accesses
            .filter(access => access.day === day)
            .map(({ wine, count, isStored }) => ({
              ...summaryOf(wine),
              count,
              operationType: isStored ? 1 : 2,
            })),
        })),
      };
    },
  ),

  cabinetApi<Fields<'id' | 'content' | 'logDate'>>(
    '/shopapp/UpdateAccessLog',
    ({ cabinet, body: { id, content = '', logDate = '' } }) => {
      if (Number(id) !== idOf(logDate) || !cabinet.accesses.some(({ day }) => day === logDate))
        decline('记录不存在');
      if (content.length > NOTE_LENGTH) decline(`记事不能超过${NOTE_LENGTH}个字`);
      cabinet.notes[logDate] = content;
    },
  ),

  page('cabinetApi', '/api/Calendar/calendardarklist', ({ shop, query }) => {
    const cabinet = cabinetsOf(shop).find(({ id }) => id === Number(query.cabinetId));
    return { title: '', body: calendar(dayOf(0), cabinet?.accesses.map(({ day }) => day) ?? []) };
  }),
];
