import { put, type SagaGenerator } from 'typed-redux-saga';
import { requstCode, requstFailToastString } from '@/constants/hkReplies';
import type { Reply } from '@/store/api/httpClient';
import { marvessanApi2 } from '@/store/api/marvessanApi2';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { Start } from '@/store/kit/actions';
import { request, safeCall } from '@/store/kit/request';
import {
  checkYearWineInfoActions,
  type PlusProductsParams,
  type VintageParams,
  type WineInfoResult,
  type WineParams,
  type WineryWinesParams,
  wineDataBaseActions,
  wineryWinesActions,
} from './actions';

const netError = requstFailToastString.requstNetError;

/** No slice keeps these responses: the screen's callback gets each step. */
function* report<Body extends object>(
  callBack: ((result: WineInfoResult<Body>) => void) | undefined,
  operation: () => Promise<Reply<Body>>,
): SagaGenerator<Body | undefined> {
  // All fields of a response are optional, which TypeScript can't see for a generic type.
  const result = (fields: WineInfoResult<object>) => fields as WineInfoResult<Body>;
  safeCall(callBack, result({ code: requstCode.loading }));
  const { body } = yield* request(operation);
  safeCall(
    callBack,
    result(body ? { code: requstCode.success, ...body } : { code: requstCode.netError, message: netError }),
  );
  return body;
}

export function* loadWine({ params }: Start<WineParams>) {
  yield* put(wineDataBaseActions.getDataBaseActionRequstingCreate());
  const body = yield* report(params.callBack, () => marvessanApi2.getDataBase(params));
  yield* put(
    body
      ? wineDataBaseActions.getDataBaseActionSuccessCreate(body)
      : wineDataBaseActions.getDataBaseActionErrorCreate(netError),
  );
}

export function* loadVintage({ params }: Start<VintageParams>) {
  yield* put(checkYearWineInfoActions.getCheckYearWineInfoActionRequstingCreate());
  const body = yield* report(params.callBack, () => marvessanMoblieApi.getCheckYearWineInfo(params));
  yield* put(
    body
      ? checkYearWineInfoActions.getCheckYearWineInfoActionSuccessCreate(body)
      : checkYearWineInfoActions.getCheckYearWineInfoActionErrorCreate(netError),
  );
}

export function* loadWineryWines({ params }: Start<WineryWinesParams>) {
  yield* put(wineryWinesActions.getWineryWinesActionRequstingCreate());
  const body = yield* report(params.callBack, () => marvessanMoblieApi.getWineryWines(params));
  yield* put(
    body
      ? wineryWinesActions.getWineryWinesActionSuccessCreate(body)
      : wineryWinesActions.getWineryWinesActionErrorCreate(netError),
  );
}

export function* loadPlusProducts({ params }: Start<PlusProductsParams>) {
  yield* report(params.callBack, () => marvessanApi2.getPlusProductAdInfo(params));
}
