import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import type { HKApiResponse } from '@/store/api/records';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  EffectiveCode,
  ExpiredCode,
  HKPage,
  InvitationCodeState,
  InvitationCodeWineShowModal,
  LoadDataStateCommontDom,
  listener_EventEmitter,
  UsedCode,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { requstUserAllCodeActionStartCreate } from '../../store/invitationCode/actions';
import type { HKCodeProduct, HKInvitationCode } from '../../store/invitationCode/types';
import { isSuccess } from '../../store/kit/replies';
import { checkCodeStartCreater } from '../../store/newOrder/actions';
import { onHKCustomerChange } from '../../utils/hkLogin';

const mapState = (state: RootState) => state.hkRootStore.userAllCodeStore;
const actions = {
  requstUserAllCodeActionStart: requstUserAllCodeActionStartCreate,
  checkCodeOrderStart: checkCodeStartCreater,
};
type Props = HKPageProps<'InvitationCodePage'> & ReturnType<typeof mapState> & typeof actions;

const showRefusal = ({ message }: HKApiResponse<unknown>) =>
  NoticeUtil.showToast({ text: message || '操作失败' });

class InvitationCodePage extends AndroidBackComponent<Props, { refreshing: boolean }> {
  override state = { refreshing: false };
  private readonly wineModal = createRef<InvitationCodeWineShowModal>();
  private isChecking = false;

  override render() {
    const { ResultData, loadDataStateCode } = this.props;
    return (
      <HKPage
        title="香港邀请码"
        loginNavigation={this.props.navigation}
        overlay={<InvitationCodeWineShowModal ref={this.wineModal} />}
      >
        {ResultData.length ? (
          <FlashList
            data={ResultData}
            renderItem={this._renderCodeItem}
            contentContainerStyle={styles.list}
            refreshControl={<RefreshControl refreshing={this.state.refreshing} onRefresh={this.refresh} />}
          />
        ) : (
          <LoadDataStateCommontDom
            viewType="invitationCode"
            loadDataStateCode={loadDataStateCode}
            loadData={this.reloadData}
          />
        )}
      </HKPage>
    );
  }

  private _renderCodeItem = ({ item }: { item: HKInvitationCode }) => {
    if (item.type === InvitationCodeState.used) return <UsedCode data={item} />;
    if (item.type === InvitationCodeState.expired) return <ExpiredCode data={item} />;
    if (item.type !== InvitationCodeState.effectiveCode) return null;
    return (
      <EffectiveCode
        data={item}
        showToast={code => NoticeUtil.showToast({ text: `邀请码 ${code} 复制成功` })}
        onShowWineList={(code, wines) => this.wineModal.current?.open(wines, code, this.buyWineWithCode)}
      />
    );
  };

  override doSomeThingBeforeDidMount() {
    this.listen(listener_EventEmitter.ReloadUserInvitationCode, this.reloadData);
    this.keep(onHKCustomerChange(this.reloadData));
    this.reloadData();
  }

  private reloadData = () => void this.props.requstUserAllCodeActionStart();

  private refresh = () => {
    this.setState({ refreshing: true });
    this.props.requstUserAllCodeActionStart({
      callBack: this.whileMounted(reply => {
        this.setState({ refreshing: false });
        if (isSuccess(reply)) NoticeUtil.showToast({ text: '刷新成功' });
        else showRefusal(reply);
      }),
    });
  };

  private buyWineWithCode = ({ id, name, productName }: HKCodeProduct, code: string) => {
    if (this.isChecking) return;
    this.isChecking = true;
    const data = { id, productName: name || productName };
    this.props.checkCodeOrderStart({
      productId: id,
      code,
      quota: 1,
      callBack: reply => {
        this.isChecking = false;
        this.wineModal.current?.close(() =>
          isSuccess(reply)
            ? this.props.navigation.navigate('ProductInfo', { data, invitationCode: code })
            : showRefusal(reply),
        );
      },
    });
  };
}

export default connect(mapState, actions)(InvitationCodePage);

const styles = StyleSheet.create({ list: { paddingBottom: 15 } });
