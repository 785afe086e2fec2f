import { Dimensions, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import type { RootState } from '@/store/selectors';
import {
  HKPage,
  HkAndroidBackComponent,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  Retrieval,
  SaleProductType,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  getActiviteTitlePicByCodeActionStartCreate,
  requstActiviteProductListByCodeActionResetCreate,
  requstActiviteProductListByCodeActionStartCreate,
} from '../../store/activity/actions';
import { SearchTopicFilterDataActionStartCreate } from '../../store/filter/actions';
import type { ConditionValue } from '../../store/filter/types';
import { listOf } from '../../store/kit/listOf';
import { ProductGrid } from './ProductGrid';
import { defaultSort, PAGE_SIZE, type SortState, sortParams } from './productLoaders';

const selectProducts = (state: RootState) => listOf(state.hkRootStore.activiteProductListByCodeStore, 0);

const connector = connect(
  ({ hkRootStore }: RootState) => ({
    plan: hkRootStore.activiteTitlePicByCodeStore,
    interfaceType: hkRootStore.activiteProductListByCodeStore.interfaceType,
    series: hkRootStore.searchTopicFilterDataStore.ResultData.TopicCategorys,
  }),
  {
    SearchTopicFilterDataActionStartCreate,
    getActiviteTitlePicByCodeActionStartCreate,
    requstActiviteProductListByCodeActionResetCreate,
    requstActiviteProductListByCodeActionStartCreate,
  },
);

interface State extends SortState {
  topicCategory: ConditionValue;
  checkedIndex: number;
  /** The plan picture's height divided by its width. */
  pictureRatio: number;
}

/** A themed promotion: its picture above its products. */
class ActivityPage extends HkAndroidBackComponent<
  HKPageProps<'ActivityPage'> & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { ...defaultSort, topicCategory: '', checkedIndex: -1, pictureRatio: 37 / 80 };
  private readonly code = this.props.params.activiteCode;
  private readonly products = new SliceLoader({
    select: selectProducts,
    reset: () => this.props.requstActiviteProductListByCodeActionResetCreate(),
    request: page =>
      this.props.requstActiviteProductListByCodeActionStartCreate({
        ...sortParams(this.state),
        code: this.code,
        interfaceType: this.props.interfaceType,
        topicCategory: this.state.topicCategory,
        page: page - 1,
        size: PAGE_SIZE,
      }),
  });

  override render() {
    const { loadDataStateCode, ResultData } = this.props.plan;
    return (
      <HKPage
        title={(this.code && ResultData.name) || '主题活动'}
        status={this.code ? 'ready' : 'failed'}
        onBack={() => this.onBack()}
      >
        {loadDataStateCode === LoadDataStateCode.LoadSuccess ? (
          this.renderContent(ResultData.appPic)
        ) : (
          <LoadDataStateCommontDom loadDataStateCode={loadDataStateCode} loadData={this.reload} />
        )}
      </HKPage>
    );
  }

  private renderContent(appPic?: string | null) {
    const { navigation, screenProps, series } = this.props;
    const { Sort, Direction, checkedIndex, pictureRatio } = this.state;
    const height = Dimensions.get('window').width * pictureRatio;
    const bar = (
      <Retrieval
        {...{ Sort, Direction, checkedIndex }}
        showYear
        showTopicCategory
        topicCategory={series}
        onRetrievalChange={(Sort, Direction) => this.setState({ Sort, Direction }, this.reload)}
        onSelect={(topicCategory, checkedIndex) =>
          this.setState({ topicCategory, checkedIndex }, this.reload)
        }
      />
    );
    const header = (
      <>
        <View style={{ height }}>
          {!!appPic && (
            <Button
              label="查看大图"
              activeOpacity={1}
              guard="hk"
              onPress={() =>
                screenProps.homeNavigation.navigate('ImageShow', { images: [appPic], imageIndex: 0 })
              }
            >
              <Picture
                source={appPic}
                style={{ height }}
                onLoad={size => size.width > 0 && this.setState({ pictureRatio: size.height / size.width })}
              />
            </Button>
          )}
        </View>
        <View style={styles.bar}>{bar}</View>
      </>
    );
    return (
      <ProductGrid
        loader={this.products}
        navigation={navigation}
        onEndReachedThreshold={0.5}
        header={header}
        floating={{ bar, offset: height }}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.code) return;
    this.props.SearchTopicFilterDataActionStartCreate(SaleProductType.ALL);
    this.reload();
    // Another activity opened above this one has replaced the plan in the store.
    this.onFocus(() => this.products.ownsSlice() || this.reload());
  }

  private reload = () => {
    this.props.getActiviteTitlePicByCodeActionStartCreate(this.code);
    this.products.reload();
  };
}

const styles = StyleSheet.create({ bar: { marginTop: 1 } });

export default connector(ActivityPage);
