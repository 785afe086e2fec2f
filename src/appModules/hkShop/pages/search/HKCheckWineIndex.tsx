import { ScrollView, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { Screen } from '@/components/screen/Screen';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { RootState } from '@/store/selectors';
import {
  ColorInfo,
  HKPage,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  SportFilterModalContentItem,
} from '../../hkKitBarrel';
import type { HKTabPageProps } from '../../hkParams';
import {
  checkWineCountByConditionActionStartCreate,
  checkWineFilterDataActionStartCreate,
} from '../../store/filter/actions';
import {
  conditionParams,
  dimensionOf,
  type FilterSelection,
  selectionOf,
  toggleCondition,
} from '../../utils/filterSelection';
import { filterGroups } from './filterGroups';

const COUNT_DEBOUNCE_MS = 150;

const connector = connect(
  ({ hkRootStore }: RootState) => ({
    conditions: hkRootStore.checkWineFilterDataStore,
    count: hkRootStore.checkWineCountByConditionStore.ResultData,
  }),
  { checkWineFilterDataActionStartCreate, checkWineCountByConditionActionStartCreate },
);

/** The filter centre: every condition over all channels, with a live count. */
class HKCheckWineIndex extends Screen<
  HKTabPageProps & ConnectedProps<typeof connector>,
  { selection: FilterSelection }
> {
  override state = { selection: selectionOf() };
  private cancelCount?: () => void;

  override render() {
    const { conditions, count } = this.props;
    const { selection } = this.state;
    return (
      <HKPage title="香港选酒" backgroundColor={ColorInfo.white} bottomInset={false}>
        {conditions.loadDataStateCode === LoadDataStateCode.LoadSuccess ? (
          <ScrollView contentContainerStyle={styles.groups}>
            {filterGroups(conditions.ResultData, ['Channel', 'Grapes']).map(group => (
              <SportFilterModalContentItem
                key={group.title}
                data={group}
                selectedItems={selection[dimensionOf(group.title)!]}
                onPressFilterItem={(title, value) =>
                  this.select(current => toggleCondition(current, title, value))
                }
              />
            ))}
          </ScrollView>
        ) : (
          <LoadDataStateCommontDom
            loadDataStateCode={conditions.loadDataStateCode}
            loadData={this.loadConditions}
          />
        )}
        <View style={styles.bar}>
          <View style={styles.cell}>
            <Text style={styles.count}>
              <Text style={styles.number}>{count}</Text>个结果
            </Text>
          </View>
          <TextButton
            text="重置"
            containerStyle={[styles.cell, styles.reset]}
            style={styles.action}
            onPress={() => this.select(() => selectionOf())}
          />
          <TextButton
            text="筛选"
            containerStyle={[styles.cell, styles.apply]}
            style={[styles.action, styles.applyText]}
            guard="hk"
            onPress={this.onPressFilter}
          />
        </View>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadConditions();
    this.scheduleCount();
  }

  // The tab container leaves the shop.
  protected override handleBackButton() {
    return false;
  }

  private loadConditions = () => this.props.checkWineFilterDataActionStartCreate();

  private select(change: (selection: FilterSelection) => FilterSelection) {
    this.setState(({ selection }) => ({ selection: change(selection) }), this.scheduleCount);
  }

  private scheduleCount = () => {
    this.cancelCount?.();
    this.cancelCount = this.after(COUNT_DEBOUNCE_MS, () =>
      this.props.checkWineCountByConditionActionStartCreate(conditionParams(this.state.selection)),
    );
  };

  private onPressFilter = () =>
    this.props.screenProps.navigation.navigate('Search', {
      showProductList: true,
      checkedFilterData: this.state.selection,
    });
}

const styles = StyleSheet.create({
  groups: { paddingVertical: 10 },
  bar: {
    height: 46,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE6,
  },
  cell: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  reset: { backgroundColor: ColorInfo.bgf1f2f3 },
  apply: { flex: 4, backgroundColor: ColorInfo.bgred },
  count: { fontSize: 14, color: ColorInfo.black3 },
  number: { color: ColorInfo.bgred },
  action: { fontSize: 16, color: ColorInfo.black3 },
  applyText: { color: ColorInfo.white },
});

export default connector(HKCheckWineIndex);
