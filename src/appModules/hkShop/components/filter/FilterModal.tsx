import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { screen } from '@/platform/screen';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { filterWineCountByConditionActionStartCreate } from '../../store/filter/actions';
import {
  conditionParams,
  dimensionOf,
  type FilterSelection,
  selectionOf,
  toggleCondition,
} from '../../utils/filterSelection';
import { type FilterSection, SportFilterModalContentItem } from './SportFilterModalContentItem';

interface FilterModalHandle {
  /** Empties the selection and, unless `stayOpen`, applies it. Also works while the panel is hidden. */
  clearFilterCondition(stayOpen?: boolean): void;
}

interface Props {
  ref?: Ref<FilterModalHandle>;
  visible: boolean;
  data: readonly FilterSection[];
  /** The applied selection; each opening starts from it. */
  checkedFilterData?: Partial<FilterSelection>;
  /** Fixes the channels of the count. */
  SaleProductType?: string[];
  /** Called after the panel has slid out. */
  closeModal: () => void;
  onCheckedFilterDataChanged: (selection: FilterSelection) => void;
}

/** The filter panel of product lists, with a live count of the wines that match. */
export const FilterModal = ({ ref, visible, data, ...props }: Props) => {
  const dispatch = useDispatch();
  const count = useAppSelector(state => state.hkRootStore.filterWineCountByConditionStore.ResultData);
  const panel = useRef<ModalBoxHandle>(null);
  const [selection, setSelection] = useState(() => selectionOf());

  const select = (next: FilterSelection) => {
    setSelection(next);
    dispatch(filterWineCountByConditionActionStartCreate(conditionParams(next, props.SaleProductType)));
  };
  const close = () => panel.current?.close();
  const apply = (applied: FilterSelection) => {
    props.onCheckedFilterDataChanged(applied);
    close();
  };
  const clearFilterCondition = (stayOpen?: boolean) => {
    select(selectionOf());
    if (stayOpen !== true) apply(selectionOf());
  };
  useImperativeHandle(ref, () => ({ clearFilterCondition }));

  const open = useEffectEvent(() => {
    select(selectionOf(props.checkedFilterData));
    panel.current?.open();
  });
  useEffect(() => (visible ? open() : panel.current?.close()), [visible]);

  return (
    <ModalBox
      ref={panel}
      position="right"
      duration={200}
      coverScreen
      style={styles.panel}
      onClosed={props.closeModal}
    >
      <ScrollView style={styles.sections}>
        {data.map(section => {
          const dimension = dimensionOf(section.title);
          return (
            <SportFilterModalContentItem
              key={section.title}
              data={section}
              selectedItems={dimension ? selection[dimension] : []}
              onPressFilterItem={(title, value) => select(toggleCondition(selection, title, value))}
            />
          );
        })}
      </ScrollView>
      <View style={styles.bar}>
        <View style={styles.wide}>
          <Text style={styles.count}>
            <Text style={[styles.count, styles.number]}>{count}</Text>个结果
          </Text>
        </View>
        <TextButton text="返回" containerStyle={styles.narrow} style={styles.action} onPress={close} />
        <TextButton
          text="重置"
          containerStyle={styles.narrow}
          style={styles.action}
          onPress={() => clearFilterCondition(true)}
        />
        <TextButton
          text="筛选"
          guard="hk"
          containerStyle={[styles.wide, styles.apply]}
          style={[styles.action, styles.applyText]}
          onPress={() => apply(selection)}
        />
      </View>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  panel: { width: '90%', paddingTop: screen.statusBarHeight + 6, paddingBottom: screen.bottomInset },
  sections: { flex: 1, marginBottom: 10 },
  bar: {
    height: 46,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE6,
  },
  wide: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  narrow: {
    flex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: ColorInfo.grayE3,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  count: { fontSize: 12, color: ColorInfo.black3 },
  number: { color: ColorInfo.bgred },
  action: { fontSize: 16, color: ColorInfo.black3 },
  apply: { backgroundColor: ColorInfo.bgred },
  applyText: { color: ColorInfo.white },
});
