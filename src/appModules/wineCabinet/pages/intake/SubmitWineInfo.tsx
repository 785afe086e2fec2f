import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CabinetLoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { YearButtons } from '@/appModules/cabinetShared/components/YearButtons';
import {
  digitsOf,
  settledCount,
  settledPrice,
  yearChoices,
  yearProblem,
} from '@/appModules/cabinetShared/utils/wineInput';
import { Text, type TextInputHandle } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import { osIsIos } from '@/platform/os';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { OutlineButton } from '../../components/OutlineButton';
import { WinePicture } from '../../components/WinePicture';
import { FormField, FormRow } from '../../components/wineInput/FormRow';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { BindType } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import { showAlert } from '../../utils/cabinetNotices';
import { CommitPage } from './CommitPage';
import { commitCustomWine } from './commitWine';

const PHOTO_WIDTH = DeviceInfo.WINDOW_WIDTH * 0.4;
const DEFAULT_RATIO = 0.62;

interface State {
  name: string;
  year: string;
  checkedYear?: string;
  count: string;
  price: string;
}

/** The form for a wine that the recognition doesn't know. */
export default class SubmitWineInfo extends CommitPage<CabinetPageProps<'SubmitWineInfo'>, State> {
  override state: State = { name: '', year: '', count: '1', price: '' };
  private readonly isNoScreen = this.props.params.bindType === BindType.TAKEPHOTO;
  private readonly imageUri = String(this.props.params.imageUri ?? '');
  private readonly yearList = yearChoices(this.isNoScreen ? 9 : 19);
  private readonly yearField = createRef<TextInputHandle>();

  override render() {
    const { imageWidth, imageHeight, isShowSorryTip } = this.props.params;
    const ratio = (imageWidth && imageHeight && imageWidth / imageHeight) || DEFAULT_RATIO;
    return (
      <CabinetPage
        title={this.isNoScreen ? '自定义酒款资料' : '提交酒款资料'}
        avoidKeyboard
        overlay={<CabinetLoadingView ref={this.loadingView} />}
      >
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={osIsIos ? 'on-drag' : 'none'}
        >
          {!!isShowSorryTip && <Text style={styles.sorry}>抱歉，未识别到酒款资料，请自定义</Text>}
          <WinePicture uri={this.imageUri} style={[styles.photo, { height: PHOTO_WIDTH / ratio }]} />
          {!this.isNoScreen && (
            <OutlineButton
              small
              icon="icon-refresh"
              text="重拍"
              style={styles.retake}
              onPress={() => this.onBack()}
            />
          )}
          {this.renderFields()}
          <Text style={styles.caption}>常用酒款年份：</Text>
          <YearButtons
            theme={cabinetTheme}
            years={this.yearList}
            checked={this.state.checkedYear}
            onCheck={year => this.setState({ year, checkedYear: year })}
          />
          <GoldButton
            text={this.isNoScreen ? '确定' : '提交酒款资料'}
            style={styles.submit}
            onPress={this.onSubmitWineInfo}
          />
        </ScrollView>
      </CabinetPage>
    );
  }

  private renderFields() {
    const { name, year, count, price } = this.state;
    return (
      <>
        <FormRow label="酒款名称">
          <FormField
            clearable
            value={name}
            placeholder="请输入酒款名称"
            submitBehavior="submit"
            onChangeText={text => this.setState({ name: text })}
            onSubmitEditing={() => this.yearField.current?.focus()}
          />
        </FormRow>
        {this.isNoScreen && (
          <>
            <FormRow label="酒款数量">
              <CountStepper
                theme={cabinetTheme}
                count={count}
                onChange={text => this.setState({ count: text })}
              />
            </FormRow>
            <FormRow label="酒款价格">
              <FormField
                value={price}
                placeholder="请输入酒款价格（选填）"
                keyboardType="number-pad"
                onChangeText={text => this.setState({ price: digitsOf(text) })}
                onBlur={() => this.setState({ price: settledPrice(price) })}
              />
            </FormRow>
          </>
        )}
        <FormRow label="酒款年份">
          <FormField
            ref={this.yearField}
            clearable
            value={year}
            placeholder="请输入酒款年份"
            keyboardType="number-pad"
            onChangeText={this.onChangeYear}
          />
        </FormRow>
      </>
    );
  }

  private onChangeYear = (text: string) => {
    const year = text.trim();
    this.setState(({ checkedYear }) => ({ year, checkedYear: checkedYear === year ? year : undefined }));
  };

  private onSubmitWineInfo = () => {
    keyboard.dismiss();
    const { year, count, price } = this.state;
    const name = this.state.name.trim();
    const problem = name ? yearProblem(year) : '请输入酒款名称';
    if (problem) return showAlert(problem);
    const wine = {
      name,
      year,
      count: settledCount(count),
      price: settledPrice(price),
      imageUri: this.imageUri,
    };
    this.confirmAndSubmit(() => commitCustomWine(this.props.params, wine));
  };
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  sorry: { marginTop: 10, fontSize: 15, color: Colors.gold, textAlign: 'center' },
  photo: { width: PHOTO_WIDTH, alignSelf: 'center', marginVertical: 12 },
  retake: { alignSelf: 'center' },
  caption: { marginTop: 16, marginBottom: 8, fontSize: 13, color: Colors.gray888 },
  submit: { marginTop: 20 },
});
