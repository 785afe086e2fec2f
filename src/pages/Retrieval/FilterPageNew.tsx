import { type RefObject, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { screen } from '@/platform/screen';
import { productCountByFilterConditionsActions } from '@/store/filterData/actions';
import { Colors } from '@/theme/colors';
import { FilterForm, type SectionsStatus } from './FilterForm';
import type { FilterSection } from './filterSections';
import type { BarState } from './NewRetrieval';
import { countOfVintage } from './productLoaders';
import { type Conditions, chosenConditions, type ValueTab } from './retrievalModel';

interface Props {
  ref: RefObject<ModalBoxHandle | null>;
  filterData: FilterSection[];
  status: SectionsStatus;
  onRetry: () => void;
  year?: ValueTab;
  /** Read each time the panel opens. */
  retrievalInitState: BarState;
  resetConditions: Conditions;
  newRetrievalHadChanged: (conditions: Conditions) => void;
}

const WEIGHT = 0.87;

/** The filter panel that slides in over a product list. */
export const FilterPageNew = ({ ref, filterData, retrievalInitState, year, ...props }: Props) => {
  const dispatch = useDispatch();
  const [count, setCount] = useState(0);
  const { StoreId, SearchValue, Capacity } = retrievalInitState;
  const requestId = useRef(0);

  const requestCount = (conditions: Conditions) => {
    const id = ++requestId.current;
    const show = (total: unknown) =>
      id === requestId.current && setCount(typeof total === 'number' ? total : 0);
    if (year) return countOfVintage({ ...retrievalInitState, ...conditions }, year).then(show, console.warn);
    dispatch(
      productCountByFilterConditionsActions.productCountByFilterConditions_requestStart({
        ...conditions,
        StoreId,
        SearchValue,
        Capacity,
        callBack: ({ ResultData }) => show(ResultData?.Count),
      }),
    );
  };
  const apply = (conditions: Conditions) => {
    props.newRetrievalHadChanged(conditions);
    ref.current?.close();
  };

  return (
    <ModalBox
      ref={ref}
      coverScreen
      position="right"
      duration={200}
      backdropColor={Colors.MASK_60}
      style={styles.panel}
    >
      <FilterForm
        sections={filterData}
        status={props.status}
        onRetry={props.onRetry}
        weight={WEIGHT}
        initialConditions={chosenConditions(retrievalInitState)}
        resetConditions={props.resetConditions}
        count={count}
        requestCount={requestCount}
        onApply={apply}
      />
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  panel: { width: `${WEIGHT * 100}%`, paddingTop: screen.statusBarHeight, paddingBottom: screen.bottomInset },
});
