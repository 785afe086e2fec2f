import { Component, createRef } from 'react';
import { bindActionCreators } from 'redux';
import { NoticeToast } from '@/components/ui/NoticeToast';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { NoticeOperation } from '@/utils/NoticeUtil';
import { store } from '../store';
import { CouponPopup, type CouponPopupHandle } from './CouponPopup';
import NoticeDialog, { type NoticeDialogHandle } from './noticeDialog/NoticeDialog';
import NoticeLoadingModal, { type NoticeLoadingModalHandle } from './noticeDialog/NoticeLoadingModal';
import NoticeMessageDialog, { type NoticeMessageDialogHandle } from './noticeDialog/NoticeMessageDialog';
import OrderLogisticsModal, {
  type OrderLogisticsModalHandle,
} from './orderLogisticsModal/OrderLogisticsModal';

const noticeToasts = { success: 'showSuccess', error: 'showError', warn: 'showWarning' } as const;
const boundActions = bindActionCreators(accountIndexActions, store.dispatch);

/** The overlays behind `NoticeUtil`, except plain toasts, in stacking order. */
export default class Overlays extends Component {
  private readonly dialog = createRef<NoticeDialogHandle>();
  private readonly loading = createRef<NoticeLoadingModalHandle>();
  private readonly message = createRef<NoticeMessageDialogHandle>();
  private readonly wuliu = createRef<OrderLogisticsModalHandle>();
  private readonly couponList = createRef<CouponPopupHandle>();
  private readonly noticeToast = createRef<NoticeToast>();

  perform(operation: Exclude<NoticeOperation, { component: 'toast' }>) {
    if (operation.type === 'hide' || operation.type === 'close')
      return this[operation.component].current?.close();
    switch (operation.component) {
      case 'dialog':
        return this.dialog.current?.open(operation.params);
      case 'loading':
        return this.loading.current?.open(operation.params);
      case 'message':
        return this.message.current?.open(operation.params);
      case 'wuliu':
        return this.wuliu.current?.open(operation.params);
      case 'couponList':
        return this.couponList.current?.open(operation.params);
      case 'noticeToast':
        return this.noticeToast.current?.[noticeToasts[operation.type]]?.(operation.params);
    }
  }

  override render() {
    return (
      <>
        <NoticeLoadingModal ref={this.loading} />
        <NoticeMessageDialog ref={this.message} />
        <OrderLogisticsModal ref={this.wuliu} accountIndexActions={boundActions} />
        <CouponPopup ref={this.couponList} />
        <NoticeDialog ref={this.dialog} />
        <NoticeToast ref={this.noticeToast} />
      </>
    );
  }
}
