import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { outcomeOf, readData } from '@/appModules/cabinetShared/store/outcomeOf';
import type { TextInputHandle } from '@/components/ui/Text';
import type { Id } from '@/store/api/params';
import { added } from '@/store/kit/added';
import { submitOnce } from '@/store/kit/submitOnce';
import { eventBus } from '@/utils/eventBus';
import { CabinetForm } from '../../components/CabinetForm';
import { BlueButton, Caption, Card, FieldRow, FormScroll, nextKey, Row } from '../../components/formParts';
import { LoadingView, VirCabinetPage } from '../../components/virCabinetComponents';
import { EventNames } from '../../constants/events';
import { virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { CabinetActions, RequestActions } from '../../store/actions';
import type { VirCabinetItem } from '../../store/records';
import { isOwned, selectUser } from '../../store/selectors';
import { virWineCabinetAppAPI as api, type NewCabinetParams } from '../../store/virWineCabinetAppAPI';
import { showSuccessDialog } from '../../utils/notices';
import { newCabinetProblem } from './newCabinetProblem';

const connector = connect(selectUser, CabinetActions);

type Props = VirCabinetPageProps<'AddGeneralCabinet'> & ConnectedProps<typeof connector>;

const submitCabinet = submitOnce<{ id?: Id }>('“酒柜助手”（下拉刷新）');

class AddGeneralCabinet extends CabinetForm<Props, { cabinetName: string; sumLayerNumber: string }> {
  override state = { cabinetName: '', sumLayerNumber: '4' };
  private readonly layerField = createRef<TextInputHandle>();

  override render() {
    return (
      <VirCabinetPage
        title="创建酒柜"
        onBack={this.goBack}
        avoidKeyboard
        overlay={<LoadingView ref={this.loadingView} />}
      >
        <FormScroll>
          <Card>
            <FieldRow
              {...nextKey}
              label="酒柜名称"
              placeholder="请输入酒柜名称"
              value={this.state.cabinetName}
              onChangeText={cabinetName => this.setState({ cabinetName })}
              onSubmitEditing={() => this.layerField.current?.focus()}
            />
            <Row label="酒柜层数">
              <CountStepper
                ref={this.layerField}
                label="酒柜层数"
                keepsZero
                theme={virCabinetTheme}
                count={this.state.sumLayerNumber}
                onChange={sumLayerNumber => this.setState({ sumLayerNumber })}
              />
            </Row>
          </Card>
          <Caption text="注：酒柜层数设置后，将不能修改" />
          <BlueButton text="确定" style={styles.submit} onPress={this.create} />
        </FormScroll>
      </VirCabinetPage>
    );
  }

  private create = () => {
    const { userId, userName } = this.props;
    const { cabinetName: name, sumLayerNumber } = this.state;
    const params = { name, userId, userName, layerCount: Number(sumLayerNumber) };
    this.submit({
      problem: newCabinetProblem(name, sumLayerNumber),
      question: '确定创建酒柜？',
      waitText: '正在提交',
      send: () => this.send(params),
    });
  };

  private async send(params: NewCabinetParams) {
    const { result, error } = await submitCabinet({
      send: async () => {
        const outcome = await outcomeOf<Id | undefined>((...callbacks) =>
          CabinetActions.addCustomVirCabinetStart(params, undefined, ...callbacks),
        );
        return outcome.error === undefined ? { result: { id: outcome.result } } : outcome;
      },
      read: () =>
        readData<VirCabinetItem[] | undefined>((...callbacks) =>
          RequestActions.requestStart(api.GetVirtualCabinetList, params, undefined, ...callbacks),
        ),
      find: (before, now) =>
        added(before, now, 'id').find(cabinet => isOwned(cabinet) && cabinet.name === params.name),
      text: `上次提交的酒柜“${params.name}”已经创建`,
      onSuccess: () => eventBus.emit(EventNames.cabinetChangedListener, {}),
    });
    if (result) this.onCreated(result.id);
    else if (error) this.failSubmission(error);
    else this.endSubmission();
  }

  private onCreated = (id?: Id) => {
    if (!this.mounted) return;
    this.endSubmission();
    showSuccessDialog({
      tipTitle: '酒柜新增成功!',
      title: '是否直接进入该酒柜首页？',
      cancelButtonText: '返回',
      confirmButtonText: '进入首页',
      callbackCancel: this.goBack,
      callbackConfirm: () => (id ? this.enter(id) : this.onBack()),
    });
  };

  private enter(id: Id) {
    this.props.saveCurrentGeneralCabinet({ id, userName: this.props.userName });
    this.props.navigation.replace('HomePage');
  }
}

export default connector(AddGeneralCabinet);

const styles = StyleSheet.create({ submit: { marginTop: 24 } });
