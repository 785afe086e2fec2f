import type {
  ChooseWineItem,
  ChooseWineList,
  ChooseWineRecord,
  CountedPage,
  WinePosition,
} from '@/appModules/wineCabinet/store/api/records';
import { pageOf } from '../../mall/catalogue';
import { daysAgo } from '../../mall/seed/dates';
import { cabinetApi, decline, type Fields, requireOnline } from '../api';
import { type Cabinet, dayOf, positionOf } from '../cabinets';
import { newId, summaryOf } from '../wines';

const entryOf = ({ id, bottle }: Cabinet['chosen'][number]): ChooseWineItem => ({
  ...summaryOf(bottle.wine),
  id,
  rfid: bottle.rfid,
  position: positionOf(bottle),
});

const NOT_IN_CABINET = '该酒款已不在酒柜中';

export default [
  cabinetApi(
    '/shopapp/GetChooseWineDetailList',
    ({ cabinet }): ChooseWineList => ({ chooseId: cabinet.chooseId, listData: cabinet.chosen.map(entryOf) }),
  ),

  cabinetApi<Fields<'productId'>>(
    '/shopapp/GetProductPositionsInCabinet',
    ({ cabinet, body }): WinePosition[] =>
      cabinet.bottles
        .filter(({ wine }) => wine.productId === Number(body.productId))
        .map(bottle => ({
          position: positionOf(bottle),
          rfid: bottle.rfid,
          isExist: cabinet.chosen.some(entry => entry.bottle === bottle),
        })),
  ),

  cabinetApi<{ Positions: WinePosition[] }>('/shopapp/AddWineToChooseWineList', ({ shop, cabinet, body }) => {
    const changes = body.Positions.map(({ rfid, position, isExist }) => ({
      isExist,
      bottle:
        cabinet.bottles.find(bottle => bottle.rfid === rfid && positionOf(bottle) === position) ??
        decline(NOT_IN_CABINET, 501),
    }));
    return changes.flatMap(({ bottle, isExist }) => {
      const held = cabinet.chosen.find(entry => entry.bottle === bottle);
      if (!isExist) {
        cabinet.chosen = cabinet.chosen.filter(entry => entry !== held);
        return [];
      }
      const entry = held ?? { id: newId(shop), bottle };
      if (!held) cabinet.chosen.unshift(entry);
      return [entry.id];
    });
  }),

  cabinetApi<Fields<'ids'>>('/shopapp/DeleteWineFromChooseWineList', ({ cabinet, body }) => {
    const ids = (body.ids ?? '').split(',').map(Number);
    if (!cabinet.chosen.some(({ id }) => ids.includes(id))) decline('选酒单中没有该酒款');
    cabinet.chosen = cabinet.chosen.filter(({ id }) => !ids.includes(id));
  }),

  cabinetApi<Fields<'chooseWineListId'>>(
    '/ConnectionSocket/SendChooseWineListToCabinet',
    ({ cabinet, body }) => {
      requireOnline(cabinet);
      if (Number(body.chooseWineListId) !== cabinet.chooseId) decline('选酒单已失效，请刷新后重试');
      if (cabinet.chosen.length === 0) decline('选酒单中暂无酒款');
      cabinet.sentLists.unshift({
        id: cabinet.chooseId++,
        title: `${dayOf(0)} 选酒单`,
        createTime: daysAgo(0).slice(0, 16),
        entries: cabinet.chosen.splice(0),
      });
    },
  ),

  cabinetApi<Fields<'pageIndex'>>(
    '/shopapp/GetHistoryChooseLists',
    ({ cabinet: { sentLists }, body }): CountedPage<ChooseWineRecord> => ({
      totalCount: sentLists.length,
      listData: pageOf(sentLists, body.pageIndex).map(({ id, title, createTime }) => ({
        id,
        title,
        createTime,
      })),
    }),
  ),

  cabinetApi<Fields<'chooseId'>>('/shopapp/GetChooseListDetailById', ({ cabinet, body }) => {
    const list = cabinet.sentLists.find(({ id }) => id === Number(body.chooseId)) ?? decline('选酒单不存在');
    return list.entries.map(entryOf);
  }),
];
