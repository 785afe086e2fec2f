import { ScrollView, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { HKHeader } from '@/components/screen/bars/HKHeader';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { AndroidBackComponent, ColorInfo, listener_EventEmitter, SaleProductType } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { getBuyRulesActionStartCreate } from '../../store/product/actions';
import { RuleList } from './sections/sectionParts';

const channels = [
  { type: SaleProductType.SPOT, slot: 'spotBuyRules', name: '现货' },
  { type: SaleProductType.FUTURE, slot: 'futBuyRules', name: '波尔多期酒' },
  { type: SaleProductType.FCL, slot: 'fclBuyRules', name: '波尔多直购' },
] as const;

const connector = connect((state: RootState) => ({ buyRules: state.hkRootStore.buyRulesStore.ResultData }), {
  getBuyRulesActionStartCreate,
});

/** The purchase rules of one channel. The cart and checkout learn the answer from an event when it closes. */
class PurchaseNotice extends AndroidBackComponent<
  HKPageProps<'PurchaseNotice'> & ConnectedProps<typeof connector>
> {
  private readonly cartType = this.props.params.cartType ?? '';
  private agreedState = false;

  override render() {
    const channel = channels.find(({ type }) => type === this.cartType);
    const rules = channel && this.props.buyRules[channel.slot];
    return (
      <Page
        bar={
          <>
            <CustomStatusBar theme={themeSet.BLACK_THEME} />
            <HKHeader headerRight={{ type: 'RightCloseButton', onPress: () => this.onBack() }} />
          </>
        }
        footer={
          <View style={styles.footer}>
            <TextButton
              text="拒绝"
              containerStyle={styles.button}
              style={styles.refuseText}
              onPress={() => this.answer(false)}
            />
            <TextButton
              text="同意"
              containerStyle={[styles.button, styles.agree]}
              style={styles.agreeText}
              onPress={() => this.answer(true)}
            />
          </View>
        }
      >
        {channel && !!rules?.length && (
          <ScrollView contentContainerStyle={styles.content}>
            <Text style={styles.title}>澄醴阁（香港）{channel.name}购买须知</Text>
            <RuleList rules={rules} mark=". " style={styles.rule} />
          </ScrollView>
        )}
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadRules();
    this.listen(DeviceEvents.serverDataDiscarded, this.loadRules);
  }

  override doSomeThingBeforeWillUnmount() {
    eventBus.emit(listener_EventEmitter.agreedStateChanged, this.cartType, this.agreedState);
  }

  private loadRules = () => {
    if (this.cartType) this.props.getBuyRulesActionStartCreate({ saleProductType: this.cartType });
  };

  private answer(isAgreed: boolean) {
    // A second tap while the page slides out must not change the answer.
    if (!this.props.navigation.isFocused()) return;
    this.agreedState = isAgreed;
    this.onBack();
  }
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  title: { marginBottom: 20, fontSize: 17, fontWeight: 'bold', color: ColorInfo.black3, textAlign: 'center' },
  rule: { fontSize: 14, lineHeight: 26 },
  footer: {
    height: 55,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE0,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  agree: { backgroundColor: ColorInfo.bgred },
  refuseText: { fontSize: 16, color: ColorInfo.black3 },
  agreeText: { fontSize: 16, color: ColorInfo.white },
});

export default connector(PurchaseNotice);
