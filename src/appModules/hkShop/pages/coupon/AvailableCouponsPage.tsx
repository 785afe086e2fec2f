import { ScrollView, StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { RefreshControl } from '@/components/ui/RefreshControl';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  CouponModel,
  CouponStates,
  HKPage,
  LoadDataStateCommontDom,
  ticketTermsOf,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { getHkCouponByIdStart } from '../../store/coupon/actions';
import { isSuccess } from '../../store/kit/replies';
import { formatPeriod } from '../../utils/formatTime';
import { loadCoupons } from './couponLoader';

const mapState = (state: RootState) => ({ available: state.hkRootStore.couponStore.availableCouponsRequest });
const actions = { getHkCouponByIdStart };
type Props = HKPageProps<'AvailableCouponsPage'> & ReturnType<typeof mapState> & typeof actions;

interface State {
  isRefreshing: boolean;
  /** By id, since a refresh moves the rows. */
  collectedIds: number[];
}

/** The coupons that wait to be collected, as `CouponPage` has loaded them. */
class AvailableCouponsPage extends AndroidBackComponent<Props, State> {
  override state: State = { isRefreshing: false, collectedIds: [] };
  /** A second press of a slow button would be refused, and the refusal would hide the success. */
  private readonly collecting = new Set<number>();

  override render() {
    const { couponList, state } = this.props.available;
    const { isRefreshing, collectedIds } = this.state;
    return (
      <HKPage title="待领取" loginNavigation={this.props.navigation}>
        {couponList.length ? (
          <ScrollView
            contentContainerStyle={styles.list}
            refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={this._onReloadCoupons} />}
          >
            {couponList.map((coupon, index) => (
              <CouponModel
                key={coupon.id ?? index}
                {...ticketTermsOf(coupon)}
                expirationData={formatPeriod(coupon.startTime, coupon.endTime)}
                isGetCoupon={collectedIds.includes(coupon.id)}
                onGetCoupon={() => this._onGetCoupon(coupon.id)}
              />
            ))}
          </ScrollView>
        ) : (
          <LoadDataStateCommontDom
            loadDataStateCode={state}
            loadData={() => loadCoupons(CouponStates.AVAILABLE)}
          />
        )}
      </HKPage>
    );
  }

  private _onReloadCoupons = () => {
    this.setState({ isRefreshing: true });
    loadCoupons(CouponStates.AVAILABLE, 1, () => this.setState({ isRefreshing: false }));
  };

  private _onGetCoupon(couponId: number) {
    if (this.collecting.has(couponId)) return;
    this.collecting.add(couponId);
    this.props.getHkCouponByIdStart(
      { couponId },
      this.whileMounted(reply => {
        this.collecting.delete(couponId);
        if (!isSuccess(reply))
          return NoticeUtil.showNoticeToast({ type: 'warn', text: reply.message || '您已经领取过了' });
        NoticeUtil.showNoticeToast({ text: '领取成功' });
        this.setState(({ collectedIds }) => ({ collectedIds: [...collectedIds, couponId] }));
      }),
      this.whileMounted(() => {
        this.collecting.delete(couponId);
        NoticeUtil.showNoticeToast({ type: 'error', text: '领取失败' });
      }),
    );
  }
}

export default connect(mapState, actions)(AvailableCouponsPage);

const styles = StyleSheet.create({ list: { padding: 10, gap: 10 } });
