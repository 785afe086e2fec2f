import type { WithBody } from '@/appModules/cabinetShared/store/phaseActions';
import { AesUtil } from '@/appModules/cabinetShared/utils/AesUtil';
import { DeviceEvents } from '@/constants/events';
import type { Id } from '@/store/api/params';
import { currentStore } from '@/store/currentStore';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CabinetState, ResponseCodes } from '../constants/enums';
import type { BindCabinetParams } from '../store/api/params';
import type { BoundCabinet, CabinetItem, CabinetListResult } from '../store/api/records';
import { BindCabinetActions } from '../store/bindCabinet/actions';
import { showLockedAlert } from './cabinetNotices';
import { RegexUtil } from './RegexUtil';

/** The page that has read the code. */
interface ScannerPage {
  mounted: boolean;
  /** Lets it read the next code. */
  finishScanning(): void;
  modelDismissTimer?: ReturnType<typeof setTimeout>;
}

interface ScanOptions {
  view: ScannerPage;
  cabinetCode: string;
  username: string;
  userId?: Id;
  callbackBindCabinetSuccess?: () => void;
  /** The cabinet was this user's already, and is now the current one. */
  callbackHasBeenBindedCabinet?: () => void;
}

interface NoScreenOptions extends Omit<BindCabinetParams, 'number'> {
  /** Runs the callback once the page is in front, as the pages above it may work on another cabinet. */
  whenInFront: (callback: () => void) => void;
  callbackBindCabinetSuccess?: () => void;
  callbackBindCabientFail?: () => void;
}

const DIALOG_CLOSING_MS = 500;

/** After a lost response the user's cabinet list tells whether the cabinet is bound. */
const bind = (
  params: BindCabinetParams,
  onBound: (cabinet: BoundCabinet) => void,
  onFailure: (...failure: WithBody) => void,
) => {
  const { dispatch, getState } = currentStore();
  const find = (cabinets?: CabinetItem[] | null) =>
    cabinets?.find(({ code }) => code === params.cabinetCode.replaceAll(':', ''));
  const isFirst = !find(getState().WineCabinetRootStore.BindCabinetStore.cabinetList);
  dispatch(
    BindCabinetActions.bindCabinetStart(params, onBound, (message, body, isUnknown) => {
      const fail = () => onFailure(message, body);
      if (!isUnknown) return fail();
      const { userName, userId } = params;
      const onList = ({ cabinets }: CabinetListResult) => {
        const cabinet = find(cabinets);
        if (cabinet) onBound({ ...cabinet, wineCount: cabinet.count, isFirst });
        else fail();
      };
      dispatch(BindCabinetActions.getCabinetListStart({ userName, userId }, onList, fail));
    }),
  );
};

/** The cabinet list and the home page reload on this event. */
const announceBinding = () => eventBus.emit(DeviceEvents.loginStateChange, {});

const makeCurrent = (
  userName: string,
  { id, name, code, wineCount, cabinetType, temperature, isOnLine }: BoundCabinet,
) => {
  const { dispatch } = currentStore();
  const state = isOnLine ? CabinetState.ONLINE : CabinetState.OFFLINE;
  dispatch(BindCabinetActions.getCabinetListStart({ userName }));
  dispatch(
    BindCabinetActions.saveCurrentCabinet({ id, name, code, wineCount, cabinetType, temperature, state }),
  );
};

const showResult = (title: string, onClosed?: () => void) =>
  NoticeUtil.showDialog({
    title,
    cancelButtonVisible: false,
    backButtonClose: false,
    onClosed,
  });

const scanCabinetCode = ({ view, cabinetCode, username: userName, userId, ...callbacks }: ScanOptions) => {
  const params = { userName, userId, cabinetCode };
  const scanAgain = () => view.finishScanning();

  const onBound = (cabinet: BoundCabinet) =>
    showResult(cabinet.isFirst ? '绑定成功' : '已绑定当前酒柜', () => {
      announceBinding();
      if (cabinet.isFirst) return callbacks.callbackBindCabinetSuccess?.();
      // After leaving the page the user may have opened another cabinet.
      if (!view.mounted) return;
      makeCurrent(userName, cabinet);
      clearTimeout(view.modelDismissTimer);
      view.modelDismissTimer = setTimeout(
        () => view.mounted && callbacks.callbackHasBeenBindedCabinet?.(),
        DIALOG_CLOSING_MS,
      );
    });

  const takeOver = () =>
    bind(
      { ...params, number: 2 },
      () => {
        announceBinding();
        showResult('绑定成功', callbacks.callbackBindCabinetSuccess);
      },
      message => showResult(message, scanAgain),
    );

  NoticeUtil.showLoading();
  bind(
    { ...params, number: 1 },
    cabinet => {
      NoticeUtil.hideLoading();
      onBound(cabinet);
    },
    (message, body) => {
      NoticeUtil.hideLoading();
      if (body?.resultCode !== ResponseCodes.ERROR_501) return showResult(message, scanAgain);
      NoticeUtil.showDialog({
        title: '本酒柜已被其他手机绑定，继续绑定将解除之前的手机绑定',
        cancelButtonText: '放弃绑定',
        confirmButtonText: '继续绑定',
        backButtonClose: false,
        callbackCancel: scanAgain,
        onMaskPress: scanAgain,
        callbackConfirm: takeOver,
        onClosed: isAnswered => isAnswered || scanAgain(),
      });
    },
  );
};

/** The caller shows its own progress. */
const userBindCabinetNoScreen = ({
  whenInFront,
  callbackBindCabinetSuccess,
  callbackBindCabientFail,
  ...params
}: NoScreenOptions) =>
  bind(
    params,
    cabinet => {
      NoticeUtil.hideLoading();
      whenInFront(() =>
        makeCurrent(params.userName, { ...cabinet, wineCount: cabinet.count || cabinet.wineCount }),
      );
      announceBinding();
      callbackBindCabinetSuccess?.();
    },
    message => {
      NoticeUtil.hideLoading();
      showLockedAlert(message || '绑定酒柜失败', callbackBindCabientFail);
    },
  );

/** Reads the encrypted part of the QR code on a cabinet's edit page. */
const getCabinetInfoFromEditPageQrCode = (payload?: string | null) => {
  const [cabinetCode = '', timestamp = '', ...rest] =
    AesUtil.decrypt(payload?.trim() ?? '')?.split('&') ?? [];
  const isValid =
    rest.length === 0 &&
    RegexUtil.checkCabinetCodeWithoutColon(cabinetCode) &&
    RegexUtil.checkTimestamp13(timestamp);
  return isValid ? { cabinetCode, timestamp } : null;
};

export const CabinetBindUtil = { scanCabinetCode, userBindCabinetNoScreen, getCabinetInfoFromEditPageQrCode };
