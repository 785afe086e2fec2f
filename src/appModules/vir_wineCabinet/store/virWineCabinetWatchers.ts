import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { type SubAppWatcher, watch, watchWithCancel } from '@/store/kit/watch';
import { CabinetActions, VirWineDiscernActions as Discern, productActions, RequestActions } from './actions';
import * as workers from './workers';

// The real logout carries no sub-app's name, so it doesn't load these watchers.
const { logout } = subAppActions('vir_wineCabinet', {
  logout: accountIndexActions.accountInit_LoginStateFlase,
});

/** The workers load with this list, so that a saved cabinet reaches the client before the next request starts. */
export const virWineCabinetWatchers: SubAppWatcher<'vir_wineCabinet'>[] = [
  watch(CabinetActions.saveCurrentGeneralCabinet, workers.saveCabinetId),
  watch(logout, workers.forgetUser),
  watch(CabinetActions.getCabinetListStart, workers.getCabinetList),
  watch(CabinetActions.addCustomVirCabinetStart, workers.addCabinet),
  watch(CabinetActions.deleteCabinetStart, workers.deleteCabinet),
  watch(CabinetActions.getCabinetAllLayerListStart, workers.getLayers),
  watch(CabinetActions.DelLayerWineInfoStart, workers.deleteWine),
  watchWithCancel(
    productActions.GetListData_RequestStart,
    productActions.GetListData_RequestCancel,
    workers.getProductInfo,
  ),
  watch(Discern.getDiscernResultByImageStart, workers.recogniseLabel),
  watch(Discern.submitCustomWineDataStart, workers.addWines),
  watch(Discern.updateVirtualCabinetWineStart, workers.updateRecognisedWine),
  watch(Discern.updateCustomWineStart, workers.updateCustomWine),
  watch(RequestActions.requestStart<unknown, unknown>, workers.requestData),
];
