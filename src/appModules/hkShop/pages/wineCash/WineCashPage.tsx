import { createRef } from 'react';
import { connect } from 'react-redux';
import { PagedList } from '@/components/screen/PagedList';
import { type ListState, PagedLoader } from '@/components/screen/PagedLoader';
import { FooterRequestState } from '@/constants/enums';
import { keyboard } from '@/platform/keyboard';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  HKPage,
  LoadingModal,
  renderListState,
  SingleInputRow,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  activateHkWineCouponsByCdkStartCreator,
  getHkWineCouponRecordsStartCreator,
  getHkWineCouponsCountStartCreator,
} from '../../store/coupon/actions';
import type { HKWineCashRecord } from '../../store/coupon/types';
import { filled, isSuccess } from '../../store/kit/replies';
import { onHKCustomerChange } from '../../utils/hkLogin';
import { Balance, NoRecords, RecordRow, RecordsHeading } from './wineCashParts';

const actions = {
  getHkWineCouponsCountStart: getHkWineCouponsCountStartCreator,
  activateHkWineCouponsByCdkStart: activateHkWineCouponsByCdkStartCreator,
  getHkWineCouponRecordsStart: getHkWineCouponRecordsStartCreator,
};
type Props = HKPageProps<'WineCashPage'> & typeof actions;

interface State {
  /** Unset until it has been loaded once. */
  wineCouponValue?: number;
  isLoadingValue: boolean;
  couponCode: string;
}

const PAGE_SIZE = 10;

/** The balance of wine cash and its changes. */
class WineCashPage extends AndroidBackComponent<Props, State> {
  override state: State = { isLoadingValue: true, couponCode: '' };
  private readonly loadingModal = createRef<LoadingModal>();
  private readonly records = new PagedLoader(page => this._loadWineCouponRecords(page - 1));
  /** Pulling down reloads the balance too, and so does a retry while there is none. */
  private readonly list = {
    ...this.records,
    refresh: () => {
      this._loadWineCoupons();
      this.records.refresh();
    },
    loadMore: () => {
      const { wineCouponValue, isLoadingValue } = this.state;
      if (wineCouponValue === undefined && !isLoadingValue) this._loadWineCoupons();
      this.records.loadMore();
    },
  };
  private balanceRequestId = 0;
  private isRedeeming = false;

  override render() {
    const { wineCouponValue, isLoadingValue, couponCode } = this.state;
    return (
      <HKPage
        title="红酒券"
        loginNavigation={this.props.navigation}
        overlay={<LoadingModal ref={this.loadingModal} />}
      >
        <PagedList
          loader={this.list}
          onEndReachedThreshold={0.1}
          ListHeaderComponent={
            <>
              <Balance value={wineCouponValue} isLoading={isLoadingValue} onRetry={this._loadWineCoupons} />
              <SingleInputRow
                placeholder="请输入红酒券兑换码"
                buttonText="充入"
                value={couponCode}
                onChangeText={text => this.setState({ couponCode: text })}
                onPressButton={this._onRechargeCoupon}
              />
              <RecordsHeading />
            </>
          }
          renderItem={renderRecord}
          renderFooter={renderFooter}
        />
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.keep(onHKCustomerChange(() => this.setState({ wineCouponValue: undefined }, this.reload)));
    this.reload();
  }

  private reload = () => {
    this._loadWineCoupons();
    this.records.reload();
  };

  private _loadWineCoupons = () => {
    const id = ++this.balanceRequestId;
    const finish = (value?: number) => {
      if (id !== this.balanceRequestId) return;
      this.setState(state => ({ isLoadingValue: false, wineCouponValue: value ?? state.wineCouponValue }));
    };
    this.setState({ isLoadingValue: true });
    this.props.getHkWineCouponsCountStart(
      null,
      reply => finish(isSuccess(reply) ? (reply.object ?? 0) : undefined),
      () => finish(),
    );
  };

  private _loadWineCouponRecords(page: number) {
    return new Promise<{ items?: HKWineCashRecord[] }>((resolve, reject) =>
      this.props.getHkWineCouponRecordsStart(
        { page, size: PAGE_SIZE },
        reply => (isSuccess(reply) ? resolve({ items: filled(reply.object?.content) }) : reject()),
        reject,
      ),
    );
  }

  private _onRechargeCoupon = () => {
    keyboard.dismiss();
    const cdk = this.state.couponCode;
    if (!cdk || this.isRedeeming) return;
    const finish = this.whileMounted((isRedeemed: boolean, message?: string) => {
      this.isRedeeming = false;
      this.loadingModal.current?.close();
      if (!isRedeemed)
        return NoticeUtil.showDialog({ title: message || '兑换失败', cancelButtonVisible: false });
      NoticeUtil.showNoticeToast({ text: '兑换成功' });
      this.setState({ couponCode: '' });
      this.reload();
    });
    this.isRedeeming = true;
    this.loadingModal.current?.open('正在兑换...');
    this.props.activateHkWineCouponsByCdkStart(
      { cdk },
      reply => finish(isSuccess(reply), reply.message),
      message => {
        finish(false, message);
        // The code may have been redeemed all the same, and a second attempt would be refused.
        this.reload();
      },
    );
  };
}

export default connect(null, actions)(WineCashPage);

const renderRecord = ({ item }: { item: HKWineCashRecord }) => <RecordRow record={item} />;

/** A single page of records has a footer only after a failure. */
const renderFooter = (state: ListState<HKWineCashRecord>, retry: () => void) => {
  const { items, showFoot } = state;
  if (showFoot === FooterRequestState.NO_DATA) return <NoRecords />;
  const isSinglePage = items.length > 0 && items.length <= PAGE_SIZE;
  return isSinglePage && showFoot !== FooterRequestState.ERROR ? null : renderListState(state, retry);
};
