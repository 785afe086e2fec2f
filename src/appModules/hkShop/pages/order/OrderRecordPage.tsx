import { createRef, type ReactNode } from 'react';
import { currentStore } from '@/store/currentStore';
import {
  HKPage,
  HkAndroidBackComponent,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  LoadingView,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { orderInfoDataActionStartCreate } from '../../store/order/actions';
import type { HKOrder } from '../../store/order/types';
import { onHKCustomerChange } from '../../utils/hkLogin';
import { showToast } from '../../utils/notices';

interface State {
  loadDataStateCode: LoadDataStateCode;
  /** The last good record; it stays while a reload runs or fails. */
  ResultData?: HKOrder;
  refreshing: boolean;
}

/** The base of the pages that show one order or storage record. */
export abstract class OrderRecordPage extends HkAndroidBackComponent<HKPageProps<'OrderInfoPage'>, State> {
  override state: State = { loadDataStateCode: LoadDataStateCode.LoadingData, refreshing: false };
  readonly loadingView = createRef<LoadingView>();
  protected abstract readonly isStorageOrder: boolean;
  private requestId = 0;

  protected renderPage(
    title: string,
    renderRecord: (record: HKOrder) => ReactNode,
    footer?: ReactNode,
    overlay?: ReactNode,
  ) {
    const { ResultData, loadDataStateCode } = this.state;
    return (
      <HKPage
        title={title}
        loginNavigation={this.props.navigation}
        status={this.props.params.orderId ? 'ready' : 'failed'}
        onBack={() => this.onBack()}
        footer={footer}
        overlay={
          <>
            {overlay}
            <LoadingView ref={this.loadingView} />
          </>
        }
      >
        {ResultData ? (
          renderRecord(ResultData)
        ) : (
          <LoadDataStateCommontDom loadDataStateCode={loadDataStateCode} loadData={this.reLoadData} />
        )}
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.keep(onHKCustomerChange(this.reLoadData));
    this.reLoadData();
  }

  protected reLoadData = () => {
    const { orderId } = this.props.params;
    if (!orderId) return;
    const id = ++this.requestId;
    const finish = this.whileMounted(
      (loadDataStateCode: LoadDataStateCode, record?: HKOrder, errorMsg?: string | null) => {
        if (id !== this.requestId) return;
        if (errorMsg && this.state.refreshing) showToast(errorMsg);
        this.setState(({ ResultData }) => ({
          loadDataStateCode,
          ResultData: record ?? ResultData,
          refreshing: false,
        }));
      },
    );
    this.setState({ loadDataStateCode: LoadDataStateCode.LoadingData });
    currentStore().dispatch(
      orderInfoDataActionStartCreate({
        orderId,
        isStorageOrder: this.isStorageOrder,
        successCallBack: record =>
          record.orderId && record.orderState && !record.errorMsg
            ? finish(LoadDataStateCode.LoadSuccess, record)
            : finish(LoadDataStateCode.RefreshToGetMore, undefined, record.errorMsg),
        errorCallBack: () => finish(LoadDataStateCode.NetworkError),
      }),
    );
  };
}
