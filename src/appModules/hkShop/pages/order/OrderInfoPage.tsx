import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { serviceHotline } from '@/config/settings';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { linking } from '@/platform/linking';
import { eventBus } from '@/utils/eventBus';
import { OrderActionBar } from '../../hkKitBarrel';
import type { HKOrder } from '../../store/order/types';
import { consultationOnline } from '../../utils/consultationOnline';
import { OrderRecordPage } from './OrderRecordPage';
import { orderActionService } from './orderActionService';
import {
  LatestCollection,
  OrderInfoPS,
  OrderInfoWineList,
  OrderReceiveingInfoDom,
  TopOrderStateDom,
} from './orderInfoParts';

export default class OrderInfoPage extends OrderRecordPage {
  protected readonly isStorageOrder = !!this.props.params.isStorageOrder;
  private readonly orderService = new orderActionService(this, true);
  private readonly consultationSheet = createRef<ModalBoxHandle>();

  override render() {
    const order = this.state.ResultData;
    const actionBar = order && (
      <OrderActionBar
        order={order}
        onButtonPress={this.orderService.doActionByType}
        contactButtonVisible
        onContactButtonPress={() => this.consultationSheet.current?.open()}
      />
    );
    const sheet = (
      <ActionSheet
        ref={this.consultationSheet}
        title="请选择与澄醴阁品酒师的交谈方式"
        options={['在线咨询', '拨打电话', '取消']}
        cancelButtonIndex={2}
        destructiveButtonIndex={2}
        onPress={this.consult}
      />
    );
    return this.renderPage(order?.depositId ? '寄存单详情' : '订单详情', this.renderOrder, actionBar, sheet);
  }

  private renderOrder = (data: HKOrder) => {
    const { navigation } = this.props;
    return (
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={this.state.refreshing} onRefresh={this.refresh} />}
      >
        <TopOrderStateDom data={data} />
        {data.depositId ? (
          <LatestCollection data={data} navigation={navigation} />
        ) : (
          <OrderReceiveingInfoDom data={data} />
        )}
        <OrderInfoWineList data={data} navigation={navigation} />
        <OrderInfoPS data={data} navigation={navigation} />
      </ScrollView>
    );
  };

  override doSomeThingBeforeDidMount() {
    this.listen(events.ReloadOrderListAndInfo, change =>
      change?.oldPageGoBack ? this.onBack() : this.reLoadData(),
    );
    super.doSomeThingBeforeDidMount();
  }

  private refresh = () =>
    this.setState({ refreshing: true }, () => eventBus.emit(events.ReloadOrderListAndInfo));

  private consult = (index: number) => {
    const { params, screenProps } = this.props;
    if (index === 0) consultationOnline(screenProps.homeNavigation, { orderId: params.orderId });
    if (index === 1) linking.openURL(`tel:${serviceHotline.replace(/\D/g, '')}`).catch(console.warn);
  };
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
