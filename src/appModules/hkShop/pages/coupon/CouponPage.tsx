import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { PagedList } from '@/components/screen/PagedList';
import type { ListLoader, ListState } from '@/components/screen/PagedLoader';
import { TabPage, TabView } from '@/components/ui/TabView';
import { FooterRequestState } from '@/constants/enums';
import { keyboard } from '@/platform/keyboard';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  ColorInfo,
  CouponModel,
  CouponStates,
  CouponUseTypes,
  HKPage,
  LoadingModal,
  PresentCouponModal,
  type PresentCouponModalHandle,
  renderFooterRow,
  renderListState,
  SingleInputRow,
  ticketTermsOf,
  WineTabBar,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { activateHkCouponByCdkStart } from '../../store/coupon/actions';
import type { HKCoupon } from '../../store/coupon/types';
import { isSuccess } from '../../store/kit/replies';
import { formatDate } from '../../utils/formatTime';
import { onHKCustomerChange } from '../../utils/hkLogin';
import { AvailableCouponsNotice } from './AvailableCouponsNotice';
import { loadCoupons, usableCouponLoader, usedCouponLoader } from './couponLoader';

const actions = { activateHkCouponByCdkStart };
type Props = HKPageProps<'CouponPage'> & typeof actions;

const USED_TAB = 1;

/** The customer's own coupons. */
class CouponPage extends AndroidBackComponent<Props, { couponCode: string }> {
  override state = { couponCode: '' };
  private readonly usable = withAvailableCoupons(usableCouponLoader());
  private readonly used = usedCouponLoader();
  private readonly loadingModal = createRef<LoadingModal>();
  private readonly presentModal = createRef<PresentCouponModalHandle>();
  private isActivating = false;

  override render() {
    return (
      <HKPage
        title="代金券"
        loginNavigation={this.props.navigation}
        overlay={
          <>
            <PresentCouponModal ref={this.presentModal} onSuccess={this._onPresentSuccess} />
            <LoadingModal ref={this.loadingModal} />
          </>
        }
      >
        <SingleInputRow
          placeholder="请输入代金券编码"
          buttonText="激活"
          buttonStyle={styles.activate}
          buttonTextStyle={styles.activateText}
          value={this.state.couponCode}
          onChangeText={couponCode => this.setState({ couponCode })}
          onPressButton={this._onActivateCoupon}
        />
        <TabView renderTabBar={bar => <WineTabBar {...bar} />} onChangeTab={this._onChangeTab}>
          <TabPage tabLabel="已激活">
            <AvailableCouponsNotice onPress={() => this.props.navigation.navigate('AvailableCouponsPage')} />
            {this.renderList(this.usable, 'useable')}
          </TabPage>
          <TabPage tabLabel="已使用">{this.renderList(this.used, 'used')}</TabPage>
        </TabView>
      </HKPage>
    );
  }

  private renderList = (loader: ListLoader<HKCoupon>, couponState: 'useable' | 'used') => (
    <PagedList
      loader={loader}
      keyExtractor={(coupon, index) => String(coupon.linkId ?? `row${index}`)}
      renderFooter={renderFooter}
      renderItem={({ item: coupon }) => (
        <View style={styles.card} testID="coupon">
          <CouponModel
            {...ticketTermsOf(coupon)}
            title={coupon.name}
            label={coupon.label}
            channelText={coupon.descriptionLabel}
            expirationData={coupon.endTime ? `有效期至 ${formatDate(coupon.endTime)}` : ''}
            couponState={couponState}
            buttonType="use_coupon"
            allowPresent={!!coupon.canGive}
            onUseCoupon={() => this._onUseCoupon(coupon)}
            onPresentCoupon={() => this.presentModal.current?.open(coupon)}
          />
        </View>
      )}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.onFocus(() => {
      this.usable.reload();
      loadCoupons(CouponStates.AVAILABLE);
    });
    this.keep(
      onHKCustomerChange(() => {
        for (const list of [this.usable, this.used]) list.reload();
        loadCoupons(CouponStates.AVAILABLE);
      }),
    );
  }

  private _onChangeTab = ({ i }: { i: number }) => {
    if (i === USED_TAB && this.used.getState().showFoot === FooterRequestState.INITIAL) this.used.reload();
  };

  private _onActivateCoupon = () => {
    keyboard.dismiss();
    const cdk = this.state.couponCode;
    if (this.isActivating) return;
    if (!cdk) return NoticeUtil.showNoticeToast({ type: 'warn', text: '请输入激活码' });
    const finish = this.whileMounted((isActivated: boolean, message?: string) => {
      this.isActivating = false;
      this.loadingModal.current?.close();
      if (!isActivated)
        return NoticeUtil.showDialog({ title: message || '激活失败', cancelButtonVisible: false });
      NoticeUtil.showNoticeToast({ text: '激活成功' });
      this.setState({ couponCode: '' });
      this.usable.reload();
    });
    this.isActivating = true;
    this.loadingModal.current?.open('正在激活');
    this.props.activateHkCouponByCdkStart(
      { cdk },
      reply => finish(isSuccess(reply), reply.message),
      message => {
        finish(false, message);
        // It may have been activated all the same, and a second attempt would be refused.
        this.usable.reload();
      },
    );
  };

  private _onUseCoupon({ id, name, couponUseType, saleProductType }: HKCoupon) {
    const { navigation } = this.props;
    if (couponUseType === CouponUseTypes.UNIVERSAL) navigation.navigate('Search', { showProductList: true });
    else if (couponUseType === CouponUseTypes.SALE_PRODUCT_TYPE)
      navigation.navigate('Search', {
        showProductList: true,
        checkedFilterData: { Channel: saleProductType ? [saleProductType] : [] },
      });
    else navigation.navigate('PromotionProductsPage', { couponId: id, couponName: name });
  }

  private _onPresentSuccess = () => {
    NoticeUtil.showNoticeToast({ text: '赠送成功' });
    this.usable.reload();
    loadCoupons(CouponStates.AVAILABLE);
  };
}

export default connect(null, actions)(CouponPage);

/** Pulling the first tab down also refreshes the notice above it. */
const withAvailableCoupons = (loader: ListLoader<HKCoupon>): ListLoader<HKCoupon> => ({
  ...loader,
  refresh() {
    loader.refresh();
    loadCoupons(CouponStates.AVAILABLE);
  },
});

const renderFooter = (state: ListState<HKCoupon>, retry: () => void) =>
  (state.showFoot === FooterRequestState.NO_DATA ? renderListState : renderFooterRow)(state, retry);

const styles = StyleSheet.create({
  activate: { backgroundColor: ColorInfo.bgred },
  activateText: { color: ColorInfo.white },
  card: { paddingTop: 10, paddingHorizontal: 10 },
});
