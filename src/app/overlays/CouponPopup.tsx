import { type Ref, useImperativeHandle, useRef } from 'react';
import type { CouponGuideModal, PopupAdvert } from '@/store/popup/records';
import { selectIsLoggedIn } from '@/store/selectors';
import { store } from '../store';
import CouponListModal, { type CouponListModalHandle } from './couponListModal/CouponListModal';
import { showCouponModel } from './couponListModal/showCouponModel';

export interface CouponPopupHandle {
  open(model: PopupAdvert | CouponGuideModal): void;
  close(): void;
}

/** The overlay for coupons and adverts. */
export const CouponPopup = ({ ref }: { ref?: Ref<CouponPopupHandle> }) => {
  const modal = useRef<CouponListModalHandle>(null);
  useImperativeHandle(ref, () => ({
    open: model => showCouponModel(modal.current!, model, () => selectIsLoggedIn(store.getState())),
    close: () => modal.current?.close(),
  }));
  return <CouponListModal ref={modal} />;
};
