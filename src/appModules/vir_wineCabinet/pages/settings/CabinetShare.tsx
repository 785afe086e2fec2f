import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { BlueButton, Caption, Card, FieldRow, Row } from '../../components/formParts';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import type { VirCabinetShareUser } from '../../store/records';
import { virWineCabinetAppAPI as api } from '../../store/virWineCabinetAppAPI';
import { showDialog, showToast } from '../../utils/notices';
import { accountProblem } from './accountProblem';
import { connectOwnerPage, OwnerPage, type OwnerPageProps } from './OwnerPage';

type Props = VirCabinetPageProps<'CabinetShare'> & OwnerPageProps;

interface State {
  cabinetShareUserList: VirCabinetShareUser[];
  isAddShareUser: boolean;
  addShareMobile: string;
}

/** A cabinet's administrators. */
class CabinetShare extends OwnerPage<Props, State> {
  override state: State = { cabinetShareUserList: [], isAddShareUser: false, addShareMobile: '' };

  override render() {
    const { cabinetShareUserList: users, isAddShareUser } = this.state;
    return this.renderPage(
      '管理员设置',
      <>
        {users.length > 0 && <Caption text="已添加的管理员" />}
        <Card>{users.length > 0 ? users.map(this.renderUser) : <Row label="暂无管理员" />}</Card>
        {isAddShareUser ? (
          this.renderForm()
        ) : (
          <BlueButton
            text="添加管理员"
            guard="main"
            onPress={() => this.setState({ isAddShareUser: true })}
          />
        )}
      </>,
    );
  }

  private renderUser = (user: VirCabinetShareUser, index: number) => (
    <Row key={index} label={user.userName}>
      <Button label="移除" guard="main" hitSlop={14} onPress={() => this.onDeleteShareUser(user)}>
        <Iconfont name="icon-closed" size={18} color={Colors.gray9} />
      </Button>
    </Row>
  );

  private renderForm() {
    return (
      <>
        <Caption text="添加管理员" />
        <Card>
          <FieldRow
            placeholder="请输入澄醴阁账号"
            autoCapitalize="none"
            value={this.state.addShareMobile}
            onChangeText={addShareMobile => this.setState({ addShareMobile })}
          />
        </Card>
        <BlueButton text="添加" guard="main" onPress={this.addShareUser} />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    super.doSomeThingBeforeDidMount();
    if (this.mayManage) this.load();
  }

  private load = () =>
    this.props.requestStart(
      api.GetVirtualCabinetShareUser,
      { virCabinetId: this.virCabinetId },
      undefined,
      users => this.setState({ cabinetShareUserList: users ?? [] }),
      // Without this error, the empty list would suggest that nobody has access.
      this.whileMounted(showToast),
    );

  private addShareUser = () => {
    const userName = this.state.addShareMobile;
    const problem = accountProblem(userName);
    if (problem) return showToast(problem);
    this.props.requestStart(
      api.VirtualCabinetShare,
      { virCabinetId: this.virCabinetId, userName },
      ...this.changeNotices('添加', () => {
        this.setState({ isAddShareUser: false, addShareMobile: '' });
        this.load();
      }),
    );
  };

  private onDeleteShareUser({ id: uid }: VirCabinetShareUser) {
    showDialog({
      tipTitle: '确认移除该用户？',
      title: '确定后，该用户将不能再访问该酒柜。',
      callbackConfirm: () =>
        this.props.requestStart(
          api.VirtualCabinetCancelShare,
          { virCabinetId: this.virCabinetId, uid },
          ...this.changeNotices('移除', this.load),
        ),
    });
  }
}

export default connectOwnerPage(CabinetShare);
