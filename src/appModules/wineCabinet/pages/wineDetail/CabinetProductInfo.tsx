import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { ChateauInfo } from '@/appModules/cabinetShared/components/wineDetail/ChateauInfo';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { ProductDetailTabBar } from '@/components/screen/bars/ProductDetailTabBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { type TabBarProps, TabPage, TabView } from '@/components/ui/TabView';
import { ProductTypes } from '@/constants/enums';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { FullScreenRequestStateView, NavBar } from '../../components/cabinetComponents';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { RequestState } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import type { CabinetProductModel } from '../../store/api/records';
import { productActions } from '../../store/collectWine/actions';
import { selectCurrentCabinet } from '../../store/selectors';
import { EventNoticeUtil } from '../../utils/EventNoticeUtil';
import { CustomProductBaseInfo, ProductBaseInfo } from './BaseInfo';
import { type BottomBarAction, isCatalogueWine } from './bottomBarActions';
import { CabinetProductBottomBar } from './CabinetProductBottomBar';
import { GradesAndAwards } from './GradesAndAwards';
import JoinLike, { type JoinLikeModal } from './JoinLikeModal';

const mapState = (state: RootState) => ({ currentCabinet: selectCurrentCabinet(state) });

type Props = CabinetPageProps<'CabinetProductInfo'> & ReturnType<typeof mapState> & typeof productActions;

interface State {
  productModel: CabinetProductModel;
  requestState: RequestState;
}

/** The wine as passed by the previous page. */
const placeholder = ({ productId, type, wineLogo, name, nameEn }: Props['params']): CabinetProductModel => ({
  productId,
  type,
  wineLogo,
  chineseName: name,
  foreignName: nameEn,
});

/** One wine of the current cabinet. */
class CabinetProductInfo extends AndroidBackComponent<Props, State> {
  override state: State = {
    productModel: placeholder(this.props.params),
    requestState: RequestState.REQUESTING,
  };
  private readonly joinLikeModal = createRef<JoinLikeModal>();
  private readonly productId = this.props.params.productId ?? 0;

  override render() {
    const { productModel: wine, requestState } = this.state;
    const info = { wine, requestState, onReload: this.load, onShowImages: this.showImages };
    const hasTabs = isCatalogueWine(wine);
    const failure = requestState === RequestState.ERROR && (
      <FullScreenRequestStateView state={requestState} onReload={this.load} />
    );
    return (
      <Page
        backgroundColor={Colors.black}
        bar={
          hasTabs ? (
            <CustomStatusBar theme={themeSet.BLACK_THEME} />
          ) : (
            <NavBar title="酒款详情" leftIcon="icon-arrow-left" leftPress={() => this.onBack()} />
          )
        }
        overlay={
          <JoinLike
            ref={this.joinLikeModal}
            productId={this.productId}
            isLike={!!wine.isLike}
            favoriteCallBack={this.updateFavoriteProductOfUser}
          />
        }
      >
        {hasTabs ? (
          <TabView renderTabBar={this.renderTabBar}>
            <TabPage tabLabel="酒款">
              <ProductBaseInfo {...info} />
            </TabPage>
            <TabPage tabLabel="评分获奖">{failure || <GradesAndAwards data={wine.gradeAwardData} />}</TabPage>
            <TabPage tabLabel="酒庄">
              {failure || (
                <ChateauInfo
                  theme={cabinetTheme}
                  chateau={wine.chateauData}
                  area={wine.AreaData}
                  grapes={wine.grapeData}
                />
              )}
            </TabPage>
          </TabView>
        ) : (
          <CustomProductBaseInfo {...info} />
        )}
        {requestState === RequestState.SUCCESS && (
          <CabinetProductBottomBar
            item={wine}
            deviceModel={this.props.params.deviceModel}
            bottomBtnClickCallBack={this.onAction}
          />
        )}
      </Page>
    );
  }

  private renderTabBar = (bar: TabBarProps) => (
    <ProductDetailTabBar
      {...bar}
      backgroundColor={Colors.black}
      iconBackBtnColor={Colors.whiteD1}
      activeTextColor={Colors.gold}
      inactiveTextColor={Colors.whiteD1}
      style={styles.bar}
      textStyle={styles.tab}
      underlineStyle={styles.underline}
      onBack={() => this.onBack()}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    const { wineLogo } = this.props.params;
    // A PNG is transparent, and suits the black page better than the response's picture.
    const ownPicture = String(wineLogo).includes('.png') && { wineLogo };
    this.setState({ requestState: RequestState.REQUESTING });
    this.props.GetListData_RequestStart({
      params: { productId: this.productId },
      callBackSuccessFn: this.whileMounted(wine =>
        this.setState({ requestState: RequestState.SUCCESS, productModel: { ...wine, ...ownPicture } }),
      ),
      callBackFailFn: this.whileMounted((text = '加载数据失败!') => {
        this.setState({ requestState: RequestState.ERROR });
        NoticeUtil.showToast({ text, position: 'bottom', duration: 2000 });
      }),
    });
  };

  private showImages = (images: string[]) =>
    this.props.screenProps.homeNavigation.navigate('ImageShow', { images, imageIndex: 0 });

  private updateFavoriteProductOfUser = (isLike: boolean) =>
    this.setState(({ productModel }) => ({ productModel: { ...productModel, isLike } }));

  private onAction = (action: BottomBarAction) => {
    const { navigation, screenProps, currentCabinet } = this.props;
    const { productId, priceType, chineseName, foreignName } = this.state.productModel;
    switch (action) {
      case 'favorite':
        return this.joinLikeModal.current?.open();
      case 'enterWineList':
        return navigation.navigate('WineListPage', { isNewPage: true });
      case 'addWineList':
        return EventNoticeUtil.showChooseWineModal({ productId: this.productId, currentCabinet });
      case 'buy':
        return screenProps.homeNavigation.navigate('ProductInfo', {
          productId: productId ?? undefined,
          productType: priceType || ProductTypes.CROSS_BORDER,
          isWine: true,
          productName: chineseName ?? undefined,
          productNameEn: foreignName ?? undefined,
          productPictureUrls: [],
        });
    }
  };
}

export default connect(mapState, productActions)(CabinetProductInfo);

const styles = StyleSheet.create({
  bar: { borderBottomColor: Colors.black222 },
  tab: { fontSize: 16 },
  underline: { height: 1, backgroundColor: Colors.gold },
});
