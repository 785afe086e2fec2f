import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { digitsOf, enteredPrice, settledPrice, wholePrice } from '@/appModules/cabinetShared/utils/wineInput';
import { Picture } from '@/components/ui/Picture';
import type { TextInputHandle } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { CabinetForm } from '../../components/CabinetForm';
import { BlueButton, Card, FieldRow, FormScroll, nextKey, yearField } from '../../components/formParts';
import { useWinePicture } from '../../components/useWinePicture';
import { LoadingView, VirCabinetPage } from '../../components/virCabinetComponents';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { VirWineDiscernActions } from '../../store/actions';
import type { VirCabinetWineItem } from '../../store/records';
import { showSuccessDialog } from '../../utils/notices';
import { optionalYearProblem, yearToSend } from '../../utils/virCabinetUtils';

const connector = connect(null, { updateCustomWine: VirWineDiscernActions.updateCustomWineStart });

type Props = VirCabinetPageProps<'CustomWineInfo'> & ConnectedProps<typeof connector>;

interface State {
  /** As typed; trimming each keystroke would swallow the blanks inside a name. */
  wineName: string;
  inputWineYear: string;
  winePrice: string;
}

/** Describes a bottle whose label wasn't recognised, or was recognised wrongly. */
class CustomWineInfo extends CabinetForm<Props, State> {
  private readonly wine = this.props.params.wineItem ?? {};
  override state = {
    wineName: String(this.wine.chineseName || ''),
    inputWineYear: ExtraUtil.isNullStr(this.wine.year) ? '' : String(this.wine.year || ''),
    winePrice: settledPrice(wholePrice(this.wine.price)),
  };
  private readonly yearInput = createRef<TextInputHandle>();
  private readonly priceInput = createRef<TextInputHandle>();

  override render() {
    const { wineName, inputWineYear, winePrice } = this.state;
    return (
      <VirCabinetPage
        title="编辑酒款相关资料"
        onBack={this.goBack}
        avoidKeyboard
        overlay={<LoadingView ref={this.loadingView} />}
      >
        <FormScroll>
          <WinePicture wine={this.wine} />
          <Card>
            <FieldRow
              {...nextKey}
              label="酒款名称"
              placeholder="请输入酒款名称"
              value={wineName}
              onChangeText={text => this.setState({ wineName: text })}
              onSubmitEditing={() =>
                inputWineYear ? this.focusEmptyPrice() : this.yearInput.current?.focus()
              }
            />
            <FieldRow
              {...yearField}
              {...nextKey}
              ref={this.yearInput}
              value={inputWineYear}
              onChangeText={text => this.setState({ inputWineYear: text.trim() })}
              onSubmitEditing={this.focusEmptyPrice}
            />
            <FieldRow
              ref={this.priceInput}
              label="酒款价格"
              placeholder="请输入酒款价格（选填）"
              keyboardType="number-pad"
              clearable={false}
              value={winePrice}
              onChangeText={text => this.setState({ winePrice: digitsOf(text) })}
              onBlur={() => this.setState({ winePrice: settledPrice(winePrice) })}
            />
          </Card>
          <BlueButton text="提交" style={styles.submit} onPress={this.onSubmitWineInfo} />
        </FormScroll>
      </VirCabinetPage>
    );
  }

  private focusEmptyPrice = () =>
    this.state.winePrice ? keyboard.dismiss() : this.priceInput.current?.focus();

  private onSubmitWineInfo = () => {
    const { wineName, inputWineYear, winePrice } = this.state;
    const id = this.wine.id || -1;
    const params = {
      virWineIdList: [id],
      name: wineName.trim(),
      year: yearToSend(inputWineYear),
      price: enteredPrice(winePrice, this.wine.price),
      pictureUrl: this.wine.pictureUrl,
      layer: this.wine.layer || -1,
      id,
      isCustom: true,
    };
    this.submit({
      problem: params.name ? optionalYearProblem(inputWineYear) : '请输入酒款名称',
      send: () => this.props.updateCustomWine(params, this.onSaved, this.failSubmission),
    });
  };

  private onSaved = this.whileMounted(() => {
    this.endSubmission();
    showSuccessDialog({
      title: '酒款资料提交成功!',
      cancelButtonVisible: false,
      callbackConfirm: this.goBack,
    });
  });
}

export default connector(CustomWineInfo);

const WinePicture = ({ wine }: { wine: Partial<VirCabinetWineItem> }) => {
  const picture = useWinePicture(wine);
  if (!picture) return null;
  return <Picture source={picture} fit="contain" placeholderColor={Colors.black} style={styles.picture} />;
};

const PICTURE_WIDTH = DeviceInfo.WINDOW_WIDTH * 0.35;

const styles = StyleSheet.create({
  picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH / 0.62, alignSelf: 'center', marginVertical: 12 },
  submit: { marginTop: 24, marginHorizontal: 8 },
});
