import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { ChateauInfo } from '@/appModules/cabinetShared/components/wineDetail/ChateauInfo';
import { RequestState } from '@/appModules/cabinetShared/enums';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { BlueButton } from '../../components/formParts';
import { CabinetAndroidBackComponent, VirCabinetPage } from '../../components/virCabinetComponents';
import { Colors, virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { productActions } from '../../store/actions';
import type { VirCabinetProductModel } from '../../store/records';
import { ProductBaseInfo } from './ProductBaseInfo';
import { ProductDetailTabBar } from './ProductDetailTabBar';

const connector = connect(null, productActions);

type Props = VirCabinetPageProps<'CabinetProductInfo'> & ConnectedProps<typeof connector>;

interface State {
  requestState: RequestState;
  productModel?: VirCabinetProductModel;
}

/** A recognised wine. One that the mall knows has a second tab on its winery, region and grapes. */
class CabinetProductInfo extends CabinetAndroidBackComponent<Props, State> {
  override state: State = { requestState: RequestState.REQUESTING };

  override render() {
    const { productModel, requestState } = this.state;
    const { chineseName, foreignName, pictureUrl } = this.props.params;
    const baseInfo = (
      <ProductBaseInfo
        wine={productModel ?? { chineseName, foreignName, wineLogo: pictureUrl }}
        requestState={requestState}
        onReload={this.load}
        onPicturePress={this.showPictures}
      />
    );
    const bottomBar = productModel && <VirCabinetProductBottomBar onPress={this.describeWine} />;
    if (!productModel || ExtraUtil.isNullStr(productModel.productId))
      return (
        <VirCabinetPage title="酒款详情" onBack={this.goBack}>
          {baseInfo}
          {bottomBar}
        </VirCabinetPage>
      );
    return (
      <VirCabinetPage bar={<CustomStatusBar theme={themeSet.WHITE_THEME} />}>
        <TabView renderTabBar={bar => <ProductDetailTabBar {...bar} onBack={this.goBack} />}>
          <TabPage tabLabel="酒款">{baseInfo}</TabPage>
          <TabPage tabLabel="资料">
            <ChateauInfo
              asCards
              theme={virCabinetTheme}
              chateau={productModel.chateauData}
              area={productModel.areaData}
              grapes={productModel.grapeData}
            />
          </TabPage>
        </TabView>
        {bottomBar}
      </VirCabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    this.setState({ requestState: RequestState.REQUESTING });
    this.props.GetListData_RequestStart({
      params: { virWineId: this.props.params.virWineId },
      callBackSuccessFn: this.whileMounted(productModel =>
        this.setState({ requestState: RequestState.SUCCESS, productModel }),
      ),
      callBackFailFn: this.whileMounted((text = '') => {
        this.setState({ requestState: RequestState.ERROR });
        NoticeUtil.showToast({ text, position: 'bottom', duration: 2000 });
      }),
    });
  };

  private showPictures = (images: string[]) =>
    this.props.screenProps.homeNavigation.navigate('ImageShow', { images, imageIndex: 0 });

  private describeWine = () => {
    const { virWineId: id, pictureUrl, layer } = this.props.params;
    const { year, chineseName, price } = this.state.productModel ?? {};
    this.props.navigation.replace('CustomWineInfo', {
      wineItem: { id, pictureUrl, year, chineseName, price, layer: layer ?? -1 },
    });
  };
}

export default connector(CabinetProductInfo);

const VirCabinetProductBottomBar = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.bar}>
    <Text style={styles.hint} numberOfLines={1}>
      酒款识别错误？可自定义酒款资料
    </Text>
    <BlueButton
      text="自定义酒款资料"
      guard="main"
      style={styles.button}
      textStyle={styles.buttonText}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor3,
  },
  hint: { flex: 1, fontSize: 13, color: Colors.gray9 },
  button: { width: 124, height: 35 },
  buttonText: { fontSize: 14 },
});
