import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { FlashList } from '@/components/ui/FlashList';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { keyboard } from '@/platform/keyboard';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  CouponModel,
  HKPage,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  LoadingModal,
  SingleInputRow,
  ticketTermsOf,
} from '../../hkKitBarrel';
import { activateHkCouponByCdkStart } from '../../store/coupon/actions';
import type { HKCoupon } from '../../store/coupon/types';
import { filled, isSuccess } from '../../store/kit/replies';
import { getPrivilegePreOrderResultStartCreator } from '../../store/newOrder/actions';
import { formatDate } from '../../utils/formatTime';
import { showAlert, textOr } from '../../utils/notices';
import type { CheckoutPageProps } from './checkoutParams';

const connector = connect(null, { activateHkCouponByCdkStart, getPrivilegePreOrderResultStartCreator });

type Props = CheckoutPageProps<'CouponsSelectionPage'> & ConnectedProps<typeof connector>;

interface State {
  couponCode: string;
  couponList: HKCoupon[];
  selectedCouponList: number[];
}

class CouponsSelectionPage extends AndroidBackComponent<Props, State> {
  override state: State = {
    couponCode: '',
    couponList: filled(this.props.params.couponList) ?? [],
    selectedCouponList: filled(this.props.params.selectedCouponList) ?? [],
  };
  private readonly loadingModal = createRef<LoadingModal>();
  private isActivating = false;

  override render() {
    const { couponCode, couponList, selectedCouponList } = this.state;
    return (
      <HKPage
        loginNavigation={this.props.screenProps.hkNavigation}
        title="代金券"
        footer={
          couponList.length > 0 && (
            <LoadingButton text="确定" guard="hk" style={styles.confirm} onPress={this.onSelectFinish} />
          )
        }
        overlay={<LoadingModal ref={this.loadingModal} />}
      >
        <SingleInputRow
          value={couponCode}
          placeholder="请输入代金券编码"
          buttonText="激活"
          onChangeText={text => this.setState({ couponCode: text })}
          onPressButton={this.onActivateCoupon}
        />
        {couponList.length ? (
          <FlashList
            data={couponList}
            extraData={selectedCouponList}
            renderItem={this.renderCoupon}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.list}
          />
        ) : (
          <LoadDataStateCommontDom loadDataStateCode={LoadDataStateCode.NoData} />
        )}
      </HKPage>
    );
  }

  private renderCoupon = ({ item }: { item: HKCoupon }) => {
    const isSelected = this.state.selectedCouponList.some(linkId => linkId === item.linkId);
    return (
      <CouponModel
        {...ticketTermsOf(item)}
        title={item.name}
        label={item.label}
        channelText={item.descriptionLabel}
        expirationData={item.endTime ? `有效期至 ${formatDate(item.endTime)}` : ''}
        buttonType="null"
        selectable
        isSelected={isSelected}
        style={styles.ticket}
        onSelectCoupon={() => {
          keyboard.dismiss();
          this.setState({ selectedCouponList: isSelected || !item.linkId ? [] : [item.linkId] });
        }}
      />
    );
  };

  private onSelectFinish = () => {
    keyboard.dismiss();
    eventBus.emit(events.SELECT_COUPONS_IN_ORDER, this.state.selectedCouponList);
    this.onBack();
  };

  private onActivateCoupon = () => {
    keyboard.dismiss();
    if (this.isActivating) return;
    const cdk = this.state.couponCode;
    if (!cdk) return NoticeUtil.showNoticeToast({ type: 'warn', text: '请输入激活码' });
    const finish = this.whileMounted((error?: string) => {
      this.isActivating = false;
      this.loadingModal.current?.close();
      if (error) return showAlert(error);
      this.setState({ couponCode: '' });
      NoticeUtil.showNoticeToast({ type: 'success', text: '激活成功' });
      this.getUsableCoupons();
    });
    this.isActivating = true;
    this.loadingModal.current?.open('正在激活');
    this.props.activateHkCouponByCdkStart(
      { cdk },
      body => finish(isSuccess(body) ? undefined : textOr(body.message, '激活代金券失败')),
      message => {
        finish(message);
        // It may have been activated all the same, and a second attempt would be refused.
        this.getUsableCoupons();
      },
    );
  };

  private getUsableCoupons() {
    const { preOrder } = this.props.params;
    if (preOrder)
      this.props.getPrivilegePreOrderResultStartCreator(preOrder, body => {
        if (isSuccess(body)) this.setState({ couponList: body.object?.couponList ?? [] });
      });
  }
}

export default connector(CouponsSelectionPage);

const styles = StyleSheet.create({
  list: { padding: 10, paddingBottom: 0 },
  ticket: { marginBottom: 10 },
  confirm: { width: '100%', height: 50, aspectRatio: undefined, borderRadius: 0 },
});
