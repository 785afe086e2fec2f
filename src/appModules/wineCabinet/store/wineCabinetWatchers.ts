import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { type SubAppWatcher, watch, watchWithCancel } from '@/store/kit/watch';
import { AccessRecordActions } from './accessRecord/actions';
import * as accessRecord from './accessRecord/workers';
import { AddWineActions } from './addWine/actions';
import * as addWine from './addWine/workers';
import { BindCabinetActions as Bind } from './bindCabinet/actions';
import * as bindCabinet from './bindCabinet/workers';
import { cabinet512Actions as NoScreen } from './cabinet512/actions';
import * as cabinet512 from './cabinet512/workers';
import { productActions, CollectWineActions as Wines } from './collectWine/actions';
import * as collectWine from './collectWine/workers';
import { LikeActions } from './like/actions';
import * as like from './like/workers';
import { SettingsActions } from './settings/actions';
import * as settings from './settings/workers';
import { WineDiscernActions as Discern } from './wineDiscern/actions';
import * as wineDiscern from './wineDiscern/workers';
import { WineListActions as List } from './wineList/actions';
import * as wineList from './wineList/workers';

// The real logout carries no sub-app's name: before these watchers have loaded there is nothing to forget.
const { logout } = subAppActions('wineCabinet', { logout: accountIndexActions.accountInit_LoginStateFlase });

/** The workers load with this list, so that a saved cabinet reaches the client before the next request starts. */
export const wineCabinetWatchers: SubAppWatcher<'wineCabinet'>[] = [
  watch(Bind.saveCurrentUserName, bindCabinet.saveCurrentUserName),
  watch(Bind.saveCurrentCabinet, bindCabinet.saveCabinetId),
  watch(logout, bindCabinet.forgetUser),
  watch(Bind.bindCabinetStart, bindCabinet.bindCabinet),
  watch(Bind.getCabinetListStart, bindCabinet.getCabinetList),
  watch(Bind.getAdvertsInCabinetListStart, bindCabinet.getAdverts),
  watch(Bind.unbindCabinetStart, bindCabinet.unbindCabinet),
  watch(Bind.updateCabinetNoticeStateStart, bindCabinet.updateCabinetNoticeState),
  watch(Bind.updateCabinetSortList, bindCabinet.updateCabinetSortList),
  watch(Bind.getCabinetQuantityTopFourWinesPictureStart, bindCabinet.getPictures),
  watchWithCancel(
    Bind.getCabinetWineStatisticsListStart,
    Bind.resetCabinetWineStatisticsList,
    bindCabinet.getStatistics,
  ),

  watchWithCancel(
    Wines.getCabinetWineListStart,
    Wines.getCabinetWineListRequestCancel,
    collectWine.getCabinetWineList,
  ),
  watchWithCancel(
    Wines.getCabinetWineLayerListStart,
    Wines.getCabinetWineLayerListRequestCancel,
    collectWine.getCabinetWineLayerList,
  ),
  watch(Wines.getFilterGroupsStart, collectWine.getFilterGroups),
  watch(Wines.getResultCountByFiltersStart, collectWine.getResultCountByFilters),
  watch(Wines.getCabinetWinesByKeywordStart, collectWine.getCabinetWinesByKeyword),
  watchWithCancel(
    productActions.GetListData_RequestStart,
    productActions.GetListData_RequestCancel,
    collectWine.getProductInfo,
  ),

  watch(List.GetListData_RequestStart, wineList.getList),
  watchWithCancel(List.GetHistoryListData_RequestStart, List.GetHistoryListData_Reset, wineList.getHistory),
  watch(List.GetHistoryDetailData_RequestStart, wineList.getHistoryDetail),
  watchWithCancel(
    List.AddWineToChooseWineList_RequestStart,
    List.AddWineToChooseWineList_RequestCancel,
    wineList.changePositions,
  ),
  watch(List.SendChooseWineListToCabinet_RequestStart, wineList.sendList),
  watch(List.DeleteWineFromChooseWineList_RequestStart, wineList.deleteEntries),
  watch(List.GetProductPositionsInCabinet_RequestStart, wineList.getPositions),

  watchWithCancel(LikeActions.GetListData_RequestStart, LikeActions.GetListData_Reset, like.getFavourites),
  watch(LikeActions.GetProductFavoriteFlags_RequestStart, like.getWineFlags),
  watch(LikeActions.AddProductToFavourite_RequestStart, like.saveFavourite),
  watch(LikeActions.UpdateFavouriteFlags_RequestStart, like.saveFlag),
  watch(LikeActions.GetFavouriteFlagsByCabineId_RequestStart, like.getCabinetFlags),
  watch(LikeActions.GetCollectionFilterItem_RequestStart, like.getTagFilter),

  watchWithCancel(
    AccessRecordActions.GetListData_RequestStart,
    AccessRecordActions.ClearListData,
    accessRecord.getRecords,
  ),
  watch(AccessRecordActions.UpdateAccessLog_RequestStart, accessRecord.saveNote),

  watchWithCancel(
    Discern.getDiscernResultByImageStart,
    Discern.getDiscernResultByImageCancel,
    wineDiscern.getDiscernResultByImage,
  ),
  watchWithCancel(
    Discern.sendSelectedWineToCabinetStart,
    Discern.sendSelectedWineToCabinetCancel,
    wineDiscern.sendSelectedWineToCabinet,
  ),
  watchWithCancel(
    Discern.submitCustomWineDataStart,
    Discern.submitCustomWineDataCancel,
    wineDiscern.submitCustomWineData,
  ),
  watchWithCancel(
    Discern.pollingAccessToDiscernStart,
    Discern.pollingAccessToDiscernCancel,
    wineDiscern.pollingAccessToDiscern,
  ),

  watch(AddWineActions.getWinesByKeywordStart, addWine.getWinesByKeyword),
  watch(AddWineActions.bindWineByRfIdStart, addWine.bindWineByRfId),
  watch(AddWineActions.getHistoryBindRecordStart, addWine.getHistoryBindRecord),
  watch(AddWineActions.getAllWinesOfSameChateauByWineId, addWine.getWinesOfSameChateau),

  watchWithCancel(
    SettingsActions.GetCabinetSettingInfo_RequestStart,
    SettingsActions.GetCabinetSettingInfo_RequestCancel,
    settings.getSettings,
  ),
  watch(SettingsActions.SendCabinetSettingOrder_RequestStart, settings.sendSettingOrder),

  watchWithCancel(
    NoScreen.getCabinetNoScreenDataStart,
    NoScreen.getCabinetNoScreenDataCancel,
    cabinet512.getStatus,
  ),
  watch(NoScreen.editCabientName_RequestStart, cabinet512.rename),
  watch(NoScreen.sendOrderToCabinetNoScreen_RequestStart, cabinet512.sendOrder),
  watchWithCancel(
    NoScreen.getCabinetWineListStart,
    NoScreen.getCabinetWineListRequestCancel,
    cabinet512.getWines,
  ),
  watch(NoScreen.updateOrDeleteWineInNoScreenCabinet, cabinet512.changeWine),
];
