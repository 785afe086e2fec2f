import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import { SortModes } from '../../constants/enums';
import { type SortCondition, sortAfterPress, type WineSort } from './sortConditions';

export type ViewType = 'layer' | 'wine';

interface Props extends WineSort {
  conditions: SortCondition[];
  /** The layer view marks neither a condition nor the filter. */
  viewType: ViewType;
  hasCheckedFilters?: boolean;
  hideSwitchButton?: boolean;
  onConditionChanged: (sort: WineSort & { condition: SortCondition }) => void;
  onShowMoreConditions: () => void;
  onViewSwitchClick?: (viewType: ViewType) => void;
}

const tint = (isLit?: boolean) => (isLit ? Colors.gold : Colors.whiteD1);

/** The sort bar above a wine list. The page holds the sort and the view. */
export const RetrievalBar = (props: Props) => {
  const isWineView = props.viewType === 'wine';
  const filterColor = tint(isWineView && props.hasCheckedFilters);
  return (
    <View style={styles.bar}>
      {props.conditions.map((condition, index) => {
        const direction = isWineView && index === props.conditionIndex ? props.sortMode : undefined;
        return (
          <Button
            key={condition.data}
            guard="main"
            style={styles.button}
            onPress={() => props.onConditionChanged({ condition, ...sortAfterPress(props, index) })}
          >
            <Text style={[styles.text, { color: tint(!!direction) }]}>{condition.text}</Text>
            <View style={styles.arrows}>
              <View
                style={[styles.arrow, styles.up, { borderBottomColor: tint(direction === SortModes.ASC) }]}
              />
              <View
                style={[styles.arrow, styles.down, { borderTopColor: tint(direction === SortModes.DESC) }]}
              />
            </View>
          </Button>
        );
      })}
      {!props.hideSwitchButton && (
        <Button
          style={styles.button}
          onPress={() => props.onViewSwitchClick?.(isWineView ? 'layer' : 'wine')}
        >
          <Iconfont name={isWineView ? 'icon-view-wine' : 'icon-view-layer'} size={15} color={Colors.gold} />
          <Text style={[styles.text, { color: Colors.gold }]}>视图</Text>
        </Button>
      )}
      <Button style={styles.button} onPress={props.onShowMoreConditions}>
        <Iconfont name="icon-filter" size={15} color={filterColor} />
        <Text style={[styles.text, { color: filterColor }]}>筛选</Text>
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 42, flexDirection: 'row', backgroundColor: Colors.balck15 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { fontSize: 14 },
  arrows: { gap: 2 },
  arrow: {
    borderLeftWidth: 3.5,
    borderRightWidth: 3.5,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
  up: { borderBottomWidth: 4 },
  down: { borderTopWidth: 4 },
});
