import { SortModes } from '../../constants/enums';

export interface SortCondition {
  text: string;
  /** Sent as `sort`. */
  data: string;
}

export interface WineSort {
  conditionIndex: number;
  sortMode: SortModes;
}

export const sortConditions: SortCondition[] = [
  { text: '数量', data: 'count' },
  { text: '年份', data: 'year' },
  { text: '价格', data: 'price' },
];

/** The active condition changes its direction; another one starts ascending. */
export const sortAfterPress = (current: WineSort, conditionIndex: number): WineSort => ({
  conditionIndex,
  sortMode:
    conditionIndex === current.conditionIndex && current.sortMode === SortModes.ASC
      ? SortModes.DESC
      : SortModes.ASC,
});
