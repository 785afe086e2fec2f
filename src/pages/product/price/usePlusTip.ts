import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { shareProduct } from '@/components/product/shareProduct';
import { AppConfig } from '@/config/AppConfig';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel, TipButtonModel } from '@/store/productDetail/records';
import { selectIsLoggedIn, useAppSelector } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { useLatest, useWhileMounted } from '../hooks';
import type { CouponGetSuccessModalHandle } from '../overlays/CouponGetSuccessModal';
import { PAGE_CODE_TAG, useProductPage } from '../ProductPageContext';
import { type UpdateProduct, withoutEmpty } from '../productModel';

const DELAY_AFTER_LOGIN = 1500;

/** What the button of the Plus tip or of a popup does: claim the trial coupon, share, or open a page. */
export const usePlusTip = (product: ProductDetailModel, updateProduct: UpdateProduct, reload: () => void) => {
  const { nav, navigation, toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const latest = useLatest(product);
  const whileMounted = useWhileMounted();
  const couponGetSuccessModal = useRef<CouponGetSuccessModalHandle>(null);
  const [GetCouponBtnIsLoading, setIsLoading] = useState(false);

  const requestCoupon = whileMounted(() => {
    const finish = () => {
      NoticeUtil.hideLoading();
      setIsLoading(false);
    };
    NoticeUtil.showLoading();
    setIsLoading(true);
    dispatch(
      productDetailActions.getGiveCoupon_requestStart({
        chanelCode: '',
        type: latest.current.PlusTipModel?.btnClickGetCouponType ?? '1',
        callBackSuccessFn: response => {
          finish();
          updateProduct(({ PlusTipModel }) => ({
            PlusTipModel: PlusTipModel && { ...PlusTipModel, showBtn: false },
          }));
          dispatch(accountIndexActions.accountIndex_requestStart());
          // The prices and buy methods of a Plus member are others.
          reload();
          const coupon = withoutEmpty(response);
          couponGetSuccessModal.current?.open(coupon?.Title, coupon?.Content);
        },
        callBackFailFn: message => {
          finish();
          toastShowMsg(message);
        },
      }),
    );
  });

  const _getCouponBtClick = () => {
    if (GetCouponBtnIsLoading) return;
    if (isLoggedIn) return requestCoupon();
    navigation.navigate('OneKeyLogin', {
      paramCallBackSuccessFn: () => setTimeout(requestCoupon, DELAY_AFTER_LOGIN),
    });
  };

  const _goDirectUrlPage = (button: TipButtonModel) => {
    const { btnClickTargetUrl: url = AppConfig.PlusCashierUrl, title = '', hideNavBar } = button;
    const open = () => {
      if (url.toLowerCase().includes('/opensharewxmini') && !button.btnCustomShareFlag)
        return shareProduct(latest.current, PAGE_CODE_TAG);
      // The server may name a page of its own on the button.
      const target = {
        PageName: 'WebViewPage',
        PageParams: { url, title, showNavBar: !hideNavBar },
        ...button,
      };
      JumpInterceptor.doJumpInterceptor(target, navigation).catch(console.warn);
    };
    if (button.noNeedLogin) open();
    else nav.requireLogin(open);
  };

  const _plusTipModalBtnClick = (button: TipButtonModel) => {
    if (button.btnType === 'coupon') _getCouponBtClick();
    else if (button.btnType === 'open' || button.btnClickTargetUrl) _goDirectUrlPage(button);
  };

  return { _plusTipModalBtnClick, GetCouponBtnIsLoading, couponGetSuccessModal };
};
