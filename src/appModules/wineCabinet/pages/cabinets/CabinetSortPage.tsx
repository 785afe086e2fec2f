import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Page } from '@/components/screen/Page';
import { type RootState, selectUserName } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import type { CabinetPageProps } from '../../params';
import type { CabinetItem } from '../../store/api/records';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { goldConfirmButton } from '../../utils/cabinetNotices';
import { type CabinetGroups, groupCabinets, headerTypes } from './cabinetGroups';
import { SortableCabinets } from './SortableCabinets';

const mapState = (state: RootState) => ({
  cabinetList: state.WineCabinetRootStore.BindCabinetStore.cabinetList,
  userName: selectUserName(state),
});

type Props = CabinetPageProps<'CabinetSortPage'> & ReturnType<typeof mapState> & typeof BindCabinetActions;

/** Orders and unbinds the cabinets of one kind. */
class CabinetSortPage extends AndroidBackComponent<Props, { groups: CabinetGroups }> {
  override state = { groups: groupCabinets(this.props.cabinetList, ({ userId }) => Number(userId) > 0) };
  private readonly kind = this.props.params.headerType === 'WithNoScreen' ? 'WithNoScreen' : 'WithScreen';
  private isUnbinding = false;

  override render() {
    return (
      <Page title="酒柜管理">
        <SortableCabinets
          cabinets={this.state.groups[this.kind]}
          onReorder={this.save}
          onUnbind={this.confirmUnbinding}
        />
      </Page>
    );
  }

  private save = (cabinets: CabinetItem[]) => {
    const groups = { ...this.state.groups, [this.kind]: cabinets };
    this.setState({ groups });
    this.props.updateCabinetSortList(headerTypes.flatMap(kind => groups[kind]));
  };

  private confirmUnbinding = ({ id }: CabinetItem) => {
    const { userName } = this.props;
    if (this.isUnbinding || !id || !userName) return;
    NoticeUtil.showDialog({
      tipTitle: '确认解除绑定酒柜？',
      title: '解除绑定后，不能再管理此酒柜，不能再专享岚柏会员价购酒。',
      cancelButtonText: '关闭',
      confirmButtonText: '不再绑定',
      ...goldConfirmButton,
      backdropPressToClose: false,
      backButtonClose: false,
      callbackConfirm: () => this.unbind(userName, id),
    });
  };

  private unbind(userName: string, cabinetId: CabinetItem['id']) {
    const finish = () => {
      this.isUnbinding = false;
      NoticeUtil.hideLoading();
    };
    this.isUnbinding = true;
    NoticeUtil.showLoading();
    this.props.unbindCabinetStart(
      { userName, cabinetId },
      () => {
        finish();
        this.save(this.state.groups[this.kind].filter(({ id }) => id !== cabinetId));
      },
      title => {
        finish();
        NoticeUtil.showDialog({ title, cancelButtonVisible: false, backButtonClose: false });
      },
    );
  }
}

export default connect(mapState, BindCabinetActions)(CabinetSortPage);
