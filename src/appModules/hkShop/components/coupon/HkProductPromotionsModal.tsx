import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { screen } from '@/platform/screen';
import { ColorInfo } from '@/theme/hkColors';
import type { HKNavigation } from '../../hkParams';
import { getHkCouponByIdStart } from '../../store/coupon/actions';
import type { HKCoupon } from '../../store/coupon/types';
import { isSuccess } from '../../store/kit/replies';
import { formatPeriod } from '../../utils/formatTime';
import { requireHKLogin } from '../../utils/hkLogin';
import { SheetHeader } from '../SheetHeader';
import { CouponModel } from './CouponModel';
import { ticketTermsOf } from './couponTicket';

export interface HkProductPromotionsModalHandle {
  show(): void;
  close(): void;
}

interface Props {
  ref?: Ref<HkProductPromotionsModalHandle>;
  couponList?: readonly HKCoupon[] | null;
  navigation: HKNavigation;
  showSuccess: (text: string) => void;
  showWarning: (text: string) => void;
  refreshCouponList: () => void;
}

/** A product's coupons to collect. It covers only its page, so that the login can open above it. */
export const HkProductPromotionsModal = ({ ref, couponList, navigation, ...page }: Props) => {
  const dispatch = useDispatch();
  const sheet = useRef<ModalBoxHandle>(null);
  const [collected, setCollected] = useState<number[]>([]);
  /** A second press of a slow button would be refused, and the refusal would hide the success. */
  const collecting = useRef(new Set<number>());
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.open(), close }));

  const collect = (couponId: number) => {
    if (collecting.current.has(couponId)) return;
    collecting.current.add(couponId);
    const finish = (refusal?: string) => {
      collecting.current.delete(couponId);
      if (!sheet.current) return;
      if (refusal) page.showWarning(refusal);
      else {
        setCollected(ids => [...ids, couponId]);
        page.showSuccess('领取成功');
      }
      page.refreshCouponList();
    };
    dispatch(
      getHkCouponByIdStart(
        { couponId },
        body => finish(isSuccess(body) ? undefined : body.message || '您已经领取过了'),
        finish,
      ),
    );
  };

  return (
    <ModalBox ref={sheet} position="bottom" duration={200} swipeToClose={false} style={styles.sheet}>
      <SheetHeader title="点击领取优惠券" onClose={close} />
      <ScrollView contentContainerStyle={styles.list}>
        {couponList?.map(coupon => (
          <CouponModel
            key={coupon.id}
            {...ticketTermsOf(coupon)}
            expirationData={formatPeriod(coupon.startTime, coupon.endTime)}
            isGetCoupon={collected.includes(coupon.id)}
            onGetCoupon={() => requireHKLogin(navigation, () => collect(coupon.id))}
          />
        ))}
      </ScrollView>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  sheet: { height: '80%', backgroundColor: ColorInfo.bgf1 },
  list: { padding: 10, paddingBottom: 10 + screen.bottomInset, gap: 10 },
});
