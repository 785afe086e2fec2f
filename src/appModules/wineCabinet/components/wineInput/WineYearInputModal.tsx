import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { YearButtons } from '@/appModules/cabinetShared/components/YearButtons';
import {
  digitsOf,
  enteredPrice,
  NO_VINTAGE,
  settledCount,
  settledPrice,
  wholePrice,
  yearChoices,
  yearProblem,
} from '@/appModules/cabinetShared/utils/wineInput';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text, type TextInputHandle } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import { osIsIos } from '@/platform/os';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { BindType } from '../../constants/enums';
import { showAlert } from '../../utils/cabinetNotices';
import { NV } from '../../utils/noScreenYear';
import { GoldButton } from '../GoldButton';
import { WinePicture } from '../WinePicture';
import { CabinetBottomModal } from './CabinetBottomModal';
import { FormField, FormRow } from './FormRow';
import { WineLines } from './WineLines';

/** What the sheet reads of a wine. Other fields pass through. */
export interface YearInputWine {
  pictureUrl?: string | null;
  name?: string | null;
  nameEn?: string | null;
  areas?: string | null;
  grapes?: string | null;
  modalTitle?: string;
  /** A custom wine of a cabinet without a screen: its name and price can be changed too. */
  enableEdit?: boolean;
  wineNum?: string | number | null;
  year?: string | number | null;
  price?: string | number | null;
}

interface Props<Wine> {
  bindType?: BindType | null;
  /** Gets a copy of the wine. The sheet stays open until its owner closes it. */
  onCommitWineData: (wine: Wine, year: string, count: string) => void;
}

interface State<Wine> {
  wine?: Wine;
  wineName: string;
  winePrice: string;
  wineNum: string;
  year: string;
  checkedYear?: string;
}

const confirmTexts: Partial<Record<BindType, string>> = {
  [BindType.QRCODE]: '智能填充上述资料到酒柜',
  [BindType.BARCODE]: '将该酒款与条形码标签绑定',
};

/** Takes the vintage of one wine, and for a cabinet without a screen its count. Put it in a page's `overlay`. */
export class WineYearInputModal<Wine extends YearInputWine> extends Component<Props<Wine>, State<Wine>> {
  override state: State<Wine> = { wineName: '', winePrice: '', wineNum: '1', year: '' };
  private readonly sheet = createRef<ModalBoxHandle>();
  private readonly yearField = createRef<TextInputHandle>();
  private readonly yearList = yearChoices(19);

  private get hasCount() {
    return this.props.bindType === BindType.TAKEPHOTO;
  }

  private get isCustom() {
    return this.hasCount && this.state.wine?.enableEdit === true;
  }

  override render() {
    const { wine } = this.state;
    return (
      <CabinetBottomModal
        ref={this.sheet}
        title={wine?.modalTitle || (this.hasCount ? '填写酒款相关信息' : '填写酒款年份')}
        height={DeviceInfo.WINDOW_HEIGHT * 0.8}
        onClose={this.close}
      >
        {wine && this.renderContent(wine)}
      </CabinetBottomModal>
    );
  }

  private renderContent(wine: Wine) {
    const { bindType } = this.props;
    const { wineName, winePrice, wineNum, year, checkedYear } = this.state;
    return (
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={osIsIos ? 'on-drag' : 'none'}
      >
        <View style={styles.strip}>
          <WinePicture uri={wine.pictureUrl} style={styles.picture} />
          <View style={styles.fill}>
            {this.isCustom ? (
              <>
                <Text style={styles.label}>酒款名称:</Text>
                <FormRow>
                  <FormField
                    value={wineName}
                    placeholder="请输入酒款名称"
                    submitBehavior="submit"
                    onChangeText={text => this.setState({ wineName: text })}
                    onSubmitEditing={() => this.yearField.current?.focus()}
                  />
                </FormRow>
              </>
            ) : (
              <WineLines wine={wine} details={{ 产区: wine.areas, 葡萄品种: wine.grapes }} />
            )}
          </View>
        </View>
        {this.hasCount && (
          <FormRow label="存储数量">
            <CountStepper
              theme={cabinetTheme}
              count={wineNum}
              onChange={count => this.setState({ wineNum: count })}
            />
          </FormRow>
        )}
        {this.isCustom && (
          <FormRow label="酒款价格">
            <FormField
              value={winePrice}
              placeholder="选填"
              keyboardType="number-pad"
              onChangeText={text => this.setState({ winePrice: digitsOf(text) })}
              onBlur={() => this.setState({ winePrice: settledPrice(winePrice) })}
            />
          </FormRow>
        )}
        <FormRow label="酒款年份">
          <FormField
            ref={this.yearField}
            value={year}
            placeholder="请输入酒款年份"
            keyboardType="number-pad"
            maxLength={4}
            onChangeText={text => this.setState({ year: text.trim() })}
          />
        </FormRow>
        <Text style={styles.caption}>常用年份：</Text>
        <YearButtons
          theme={cabinetTheme}
          years={this.yearList}
          checked={checkedYear}
          onCheck={checked => this.setState({ year: checked, checkedYear: checked })}
        />
        <GoldButton
          text={(bindType && confirmTexts[bindType]) || '确定'}
          style={styles.confirm}
          onPress={this.confirm}
        />
      </ScrollView>
    );
  }

  open(wine?: Wine) {
    if (wine)
      this.setState({
        wine,
        wineName: wine.name ?? '',
        wineNum: String(wine.wineNum || 1),
        year: String(wine.year || (wine.enableEdit ? NO_VINTAGE : '')),
        winePrice: wholePrice(wine.price),
        checkedYear: undefined,
      });
    this.sheet.current?.open();
  }

  close = () => {
    this.sheet.current?.close();
    this.setState({ year: '', checkedYear: undefined });
  };

  private confirm = () => {
    keyboard.dismiss();
    const { wine, year, wineNum, wineName, winePrice } = this.state;
    if (!wine) return;
    const problem = year !== NV && yearProblem(year);
    if (problem) return showAlert(problem);
    const name = wineName.trim();
    if (this.isCustom && ExtraUtil.isNullStr(name)) return showAlert('请输入酒款名称');

    const price = enteredPrice(winePrice, wine.price) || wine.price;
    this.props.onCommitWineData(
      { ...wine, ...(this.isCustom && { name, price }) },
      year,
      settledCount(wineNum),
    );
  };
}

const PICTURE = DeviceInfo.WINDOW_WIDTH / 4;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 15 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 10 },
  picture: { width: PICTURE, height: PICTURE },
  label: { fontSize: 15, color: Colors.whiteD1 },
  caption: { marginTop: 16, marginBottom: 8, fontSize: 13, color: Colors.gray888 },
  confirm: { marginTop: 20 },
});
