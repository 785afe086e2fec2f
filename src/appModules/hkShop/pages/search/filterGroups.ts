import type { FilterSection } from '../../components/filter/SportFilterModalContentItem';
import { FilterDataTitle } from '../../constants/hkEnums';
import type { FilterConditions, FilterDimension } from '../../store/filter/types';
import { type FilterSelection, filterDimensions, isSameCondition } from '../../utils/filterSelection';

/** A group for each dimension that the server offers. */
export const filterGroups = (conditions: FilterConditions, collapsed: FilterDimension[]): FilterSection[] =>
  filterDimensions
    .filter(dimension => conditions[dimension])
    .map(dimension => ({
      title: FilterDataTitle[dimension],
      data: conditions[dimension],
      showMore: !collapsed.includes(dimension),
    }));

/** The titles of the ticked values: by group, and within a group in the order of ticking. */
export const checkedTitles = (conditions: FilterConditions, selection: FilterSelection) =>
  filterDimensions.flatMap(dimension =>
    selection[dimension].flatMap(
      value =>
        conditions[dimension]?.find(({ searchCondition }) => isSameCondition(searchCondition, value))
          ?.title ?? [],
    ),
  );
