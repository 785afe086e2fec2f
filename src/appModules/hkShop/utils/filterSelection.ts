import { FilterDataTitle } from '../constants/hkEnums';
import type { ConditionValue, FilterDimension, HKConditionParams } from '../store/filter/types';

/** The selected values of each dimension, in the order of selection. */
export type FilterSelection = Record<FilterDimension, ConditionValue[]>;

export const filterDimensions = Object.keys(FilterDataTitle) as FilterDimension[];

/** A copy with all seven lists; without an argument, the empty selection. */
export const selectionOf = (given?: Partial<FilterSelection> | null) =>
  Object.fromEntries(
    filterDimensions.map(dimension => {
      const values = given?.[dimension];
      return [dimension, Array.isArray(values) ? [...values] : []];
    }),
  ) as FilterSelection;

export const dimensionOf = (title: string) =>
  filterDimensions.find(dimension => FilterDataTitle[dimension] === title);

/** The server sends some values as numbers, links send them as text. */
export const isSameCondition = (one: ConditionValue, other: ConditionValue) => String(one) === String(other);

export const toggleCondition = (
  selection: FilterSelection,
  title: string,
  value: ConditionValue,
): FilterSelection => {
  const dimension = dimensionOf(title);
  if (!dimension) return selection;
  const others = selection[dimension].filter(selected => !isSameCondition(selected, value));
  if (others.length < selection[dimension].length) return { ...selection, [dimension]: others };
  return { ...selection, [dimension]: dimension === 'Rating' ? [value] : [...others, value] };
};

const listOrNull = (values: ConditionValue[]) => (values.length ? values : null);

/** `channels` is for pages with a fixed sale channel. */
export const conditionParams = (
  selection: FilterSelection,
  channels?: ConditionValue[],
): HKConditionParams => ({
  saleProductType: channels ?? (selection.Channel[0] ? selection.Channel : null),
  country: listOrNull(selection.Countrys),
  grape: listOrNull(selection.Grapes),
  topicCategory: listOrNull(selection.TopicCategorys),
  priceCategory: listOrNull(selection.Prices),
  productCategory: listOrNull(selection.Varietys),
  rating: selection.Rating[0] ?? null,
});
