/*
 * Supplies the stock shop's part of `ShopTabPage`: its settings, its content blocks, its first
 * request and the tracing of the voice button. The first screen makes a round trip through the
 * store: `loadFirstScreen` dispatches the request, and `mapState` brings the stored data back as
 * the prop that `renderBlocks` draws.
 */
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { ProductTypes } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import type { MicrophoneResult } from '@/utils/device/permissionGates';
import { eventBus } from '@/utils/eventBus';
import { CategoryPanel } from './CategoryPanel';
import { RecommendColumn } from './RecommendColumn';
import { ShopTabPage, type ShopTabProps, shopTabActions } from './ShopTabPage';

const pageCodeTag = 'MemberShopIndex/';

/**
 * Typed as a `Record` over the results, so a new kind of result won't compile until it has a trace
 * here.
 */
const voiceTraces: Record<MicrophoneResult, string> = {
  alreadyGranted: '语音识别',
  granted: '语音识别/requestPermissionSuccess',
  denied: '没有开启麦克风/requestPermissionFail',
  failed: '没有开启麦克风/checkPermissionCatch',
};

const mapState = (state: RootState) => ({
  firstScreen: state.memberShopIndexPageFirstScreenStore.responseData,
});

type Props = ShopTabProps & ReturnType<typeof mapState>;

/** The stock shop. Its first screen is persisted, so the last one shows until the new one arrives. */
class MemberShopIndex extends ShopTabPage<Props> {
  constructor(props: Props) {
    super(props, {
      title: '会员商城',
      productType: ProductTypes.SPOT,
      pageCodeTag,
      pageType: 'memberShopIndex',
      pageCode: 'App_MemberShop_Home',
      shownAgainEvent: 'memberShopIndexUpdateRender',
    });
  }

  /**
   * Empty entries are dropped first, and when none remain the block goes with its margin. Each
   * remaining advert gets a swiper of its own, with a height ratio from its picture: 750 by 300
   * gives 0.4. A missing or zero dimension gives undefined, which also avoids dividing by zero.
   */
  protected override renderBlocks() {
    const { firstScreen } = this.props;
    const { navigate } = this.nav;
    const plusAdverts = firstScreen.PlusAdverts?.filter(Boolean) ?? [];
    return (
      <>
        <AdvertsSwiper data={firstScreen.Adverts} customNavigate={navigate} />
        <CategoryPanel productType={ProductTypes.SPOT} customNavigate={navigate} />
        {plusAdverts.length > 0 && (
          <View style={styles.plusAdverts}>
            {plusAdverts.map((advert, index) => (
              <AdvertsSwiper
                key={index}
                data={[advert]}
                customNavigate={navigate}
                imageHeightRatio={
                  advert.PictureWidth && advert.PictureHeight
                    ? advert.PictureHeight / advert.PictureWidth
                    : undefined
                }
              />
            ))}
          </View>
        )}
        <RecommendColumn data={firstScreen.RecommendColumn} customNavigate={navigate} />
      </>
    );
  }

  /**
   * Passes no callbacks, since the answer arrives through the `firstScreen` prop.
   */
  protected override loadFirstScreen() {
    this.props.firstScreen_requestStart();
  }

  /**
   * A refusal, for example, is traced as
   * `MemberShopIndex/openVoiceRecognizer/没有开启麦克风/requestPermissionFail`. As a class field it is
   * assigned only after the base constructor has finished.
   */
  protected override onMicrophoneResult = (result: MicrophoneResult) =>
    eventBus.emit(DeviceEvents.AppMessageClick, {
      remark: '点击语音识别',
      traceRoute: `${pageCodeTag}openVoiceRecognizer/${voiceTraces[result]}`,
    });
}

const styles = StyleSheet.create({ plusAdverts: { marginTop: 6 } });

export default connect(mapState, shopTabActions)(MemberShopIndex);
