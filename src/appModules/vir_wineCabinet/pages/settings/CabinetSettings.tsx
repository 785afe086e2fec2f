import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { TextButton } from '@/components/ui/TextButton';
import { Card, LinkRow } from '../../components/formParts';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { virWineCabinetAppAPI as api } from '../../store/virWineCabinetAppAPI';
import { deletionNotices, showDialog } from '../../utils/notices';
import { connectOwnerPage, OwnerPage, type OwnerPageProps } from './OwnerPage';
import { VirCabinetNameModal } from './VirCabinetNameModal';

type Props = VirCabinetPageProps<'CabinetSettings'> & OwnerPageProps;

class CabinetSettings extends OwnerPage<Props, { name?: string | null }> {
  override state = { name: this.props.params.cabinetItem?.name };
  private readonly nameModal = createRef<ModalBoxHandle>();

  override render() {
    return this.renderPage(
      '酒柜设置',
      <>
        <Card>
          <LinkRow label="酒柜名称" value={this.state.name} onPress={() => this.nameModal.current?.open()} />
          <LinkRow label="管理员设置" onPress={this.openAdministrators} />
        </Card>
        <Card>
          <TextButton
            text="删除酒柜"
            guard="main"
            style={styles.deleteText}
            containerStyle={styles.delete}
            onPress={this.confirmDeletion}
          />
        </Card>
      </>,
      <VirCabinetNameModal
        box={this.nameModal}
        cabinetName={this.state.name}
        sureBtnCallBackFn={this.rename}
      />,
    );
  }

  private openAdministrators = () =>
    this.props.navigation.navigate('CabinetShare', {
      cabinetItem: { ...this.props.params.cabinetItem, id: this.virCabinetId, name: this.state.name },
    });

  private rename = (name: string) => {
    const params = { virCabinetId: this.virCabinetId, name };
    const closeSheet = () => this.nameModal.current?.close();
    const onRenamed = () => {
      closeSheet();
      this.setState({ name });
      this.props.updateCabinetName(params);
    };
    this.props.requestStart(
      api.EditVirtualCabinet,
      params,
      ...this.changeNotices('修改', onRenamed, closeSheet),
    );
  };

  private confirmDeletion = () =>
    showDialog({
      tipTitle: '确认删除该酒柜？',
      title: '确定后，该酒柜将不能恢复。',
      callbackConfirm: () =>
        this.props.deleteCabinetStart(
          { virCabinetId: this.virCabinetId },
          ...deletionNotices(this.whileMounted(this.goBack)),
        ),
    });
}

export default connectOwnerPage(CabinetSettings);

const styles = StyleSheet.create({
  delete: { height: 52, alignItems: 'center', justifyContent: 'center' },
  deleteText: { fontSize: 15, color: Colors.redE84026 },
});
