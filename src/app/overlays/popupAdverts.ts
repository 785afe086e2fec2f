import { reportError } from '@/platform/reportError';
import { mainPageActions } from '@/store/mainPage/actions';
import type { AdvertImageAd, PopupAdModel } from '@/store/popup/records';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { store } from '../store';
import { choosePopup, type PopupRecord, RECOGNITION_RESULT } from './popupRule';

interface ShowGuideModal {
  pageCode?: string;
  pageData?: unknown;
  /** When the user gave their consent; passed only on the first launch. */
  time?: number;
}

let lastTimeShowGuideModalPageCode = '';

/** Lets the next launch request every popup again. */
export const forgetLastPage = () => {
  lastTimeShowGuideModalPageCode = '';
};

/** Requests a page's popup, unless that page also requested the previous one. */
export const onShowGuideModal = ({ pageCode, pageData, time }: ShowGuideModal) => {
  if (!pageCode || pageCode === lastTimeShowGuideModalPageCode) return;
  if (pageCode !== RECOGNITION_RESULT) lastTimeShowGuideModalPageCode = pageCode;
  requestShowGuideModal(pageCode, pageData, time);
};

const isChoice = (model: PopupAdModel): model is Extract<PopupAdModel, { Data: AdvertImageAd[] }> =>
  model.AdType === 2 && Array.isArray(model.Data);

const requestShowGuideModal = (pageCode: string, pageData: unknown, time?: number) => {
  const { accountIndexStore, appCoreStore } = store.getState();
  store.dispatch(
    mainPageActions.requestStart_GetAppPopupAd({
      userName: accountIndexStore.LoginState ? accountIndexStore.UserInfo.UserName : null,
      pageCode,
      pageData,
      time: appCoreStore.launchInfo?.time ?? time,
      async callBackSuccessFn(model) {
        if (!isChoice(model)) return NoticeUtil.openCouponListModal({ ...model, pageCode, pageData });
        const key = `AppPopup_${pageCode}`;
        // Show no advert: without the stored record it would show every time.
        const popup = await KeyValueStore.get<PopupRecord>(key).then(
          stored => choosePopup(model.Data, stored, pageCode, Date.now()),
          reportError,
        );
        if (!popup) return;
        KeyValueStore.update(key, popup.adverts).catch(reportError);
        NoticeUtil.openCouponListModal({ AdType: 2, Data: popup.shown, pageCode, pageData });
      },
    }),
  );
};
