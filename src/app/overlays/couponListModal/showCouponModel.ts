import { DeviceEvents } from '@/constants/events';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { nativePushNavigate } from '@/navigation/nativePushNavigate';
import { linking } from '@/platform/linking';
import { reportError } from '@/platform/reportError';
import type { CouponGuideModal, PopupAdvert } from '@/store/popup/records';
import { leavingApp } from '@/utils/device/leavingApp';
import { eventBus } from '@/utils/eventBus';
import type { CouponListModalHandle } from './CouponListModal';
import { CouponModalTypes } from './CouponModalTypes';
import { type CouponTarget, couponTarget } from './couponTarget';

/** Shows a popup's content; a press closes the overlay and opens the linked page. */
export const showCouponModel = (
  modal: CouponListModalHandle,
  model: PopupAdvert | CouponGuideModal,
  isLoggedIn: () => boolean,
) => {
  const record = (remark: string, traceRoute: string) =>
    eventBus.emit(DeviceEvents.AppMessageClick, { remark, traceRoute });
  if (!model.AdType && model.onUse) {
    const { CouponList, onUse } = model;
    return modal.openWithCouponModel({ CouponList, modalType: CouponModalTypes.Common }, () => {
      modal.close();
      onUse();
    });
  }
  const pageCode = model.pageCode ?? '';
  modal.openWithCouponModel(
    model,
    (item, kind) => {
      const pressed = item ? `?params=${JSON.stringify(item)}` : '';
      record('点击图片广告', `couponList/${kind}/${pageCode}${pressed}`);
      modal.close();
      openTarget(couponTarget({ item, kind, model, isLoggedIn: isLoggedIn() }));
    },
    undefined,
    kind => record('点击关闭图片广告', `couponList/${kind}/close/${pageCode}`),
  );
};

const openTarget = (target: CouponTarget) => {
  if (!target) return;
  if ('main' in target) nativePushNavigate(target.main, 'retailer');
  else if ('hkShop' in target) nativeHKPushNavigate(target.hkShop);
  else if ('browser' in target) {
    leavingApp();
    linking.openURL(target.browser).catch(reportError);
  } else openLink(target.link, target.title);
};

const openLink = async (url: string, title = '') => {
  const webPage = { pageName: 'WebViewPage', pageParams: { url, title, showNavBar: true } };
  const found = await JumpInterceptor.doJumpInterceptor({ Url: url }, undefined, true).catch(() => webPage);
  if (found?.pageName)
    nativePushNavigate({ page: found.pageName, params: { ...found.pageParams } }, 'retailer');
};
