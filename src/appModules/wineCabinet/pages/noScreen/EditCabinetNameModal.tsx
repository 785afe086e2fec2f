import { createRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import { isBrowser } from '@/platform/os';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { GoldButton } from '../../components/GoldButton';
import { CabinetBottomModal } from '../../components/wineInput/CabinetBottomModal';
import { FormHint } from '../../components/wineInput/FormHint';
import { FormField, FormRow } from '../../components/wineInput/FormRow';
import { DeviceModel } from '../../constants/enums';
import type { cabinet512Actions } from '../../store/cabinet512/actions';
import { showWarning } from '../../utils/cabinetNotices';
import { cabinetNameProblem, NAME_HINT } from './noScreenRules';

interface Props {
  cabinetCode: string;
  rename: typeof cabinet512Actions.editCabientName_RequestStart;
  successCallBackFn: (newName: string) => void;
}

export class EditCabinetNameModal extends BaseModel<Props, { name: string; isBusy: boolean }> {
  override state = { name: '', isBusy: false };
  private readonly sheet = createRef<ModalBoxHandle>();

  override render() {
    const { name, isBusy } = this.state;
    return (
      <CabinetBottomModal
        ref={this.sheet}
        title="酒柜名称修改"
        height={DeviceInfo.WINDOW_HEIGHT * 0.4}
        onClose={() => this.close()}
      >
        {/* In a browser a click on the field would bubble up to here and take its focus again. */}
        <Pressable accessible={false} style={styles.body} onPress={isBrowser ? undefined : keyboard.dismiss}>
          <FormRow>
            <FormField
              value={name}
              placeholder="请输入酒柜名称"
              maxLength={100}
              editable={!isBusy}
              onChangeText={text => this.setState({ name: text })}
            />
          </FormRow>
          <FormHint text={NAME_HINT} />
          <GoldButton
            text="确定"
            isLoading={isBusy}
            loadingText="正在更新酒柜名称..."
            style={styles.confirm}
            onPress={this.sureBtnClick}
          />
        </Pressable>
      </CabinetBottomModal>
    );
  }

  open(name: string) {
    this.setState({ name, isBusy: false });
    this.sheet.current?.open();
  }

  close() {
    this.sheet.current?.close();
  }

  private sureBtnClick = () => {
    if (this.state.isBusy) return;
    const newName = this.state.name.trim();
    const problem = cabinetNameProblem(newName);
    if (problem) return showWarning(problem);
    this.setState({ isBusy: true });
    this.props.rename(
      { cabinetCode: this.props.cabinetCode, newName, deviceModel: DeviceModel.LB360 },
      undefined,
      this.whileMounted(() => {
        this.setState({ isBusy: false });
        this.props.successCallBackFn(newName);
        this.close();
        NoticeUtil.showNoticeToast({ type: 'success', text: '酒柜名称修改成功' });
      }),
      this.whileMounted(message => {
        this.setState({ isBusy: false });
        showWarning(message || '酒柜名称修改失败');
      }),
    );
  };
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 20, paddingTop: 10, cursor: 'auto' },
  confirm: { marginTop: 'auto' },
});
