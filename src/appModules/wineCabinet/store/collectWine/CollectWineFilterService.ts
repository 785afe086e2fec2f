/*
 * Builds the filter panel's groups from the server's items and turns the ticked filters back into
 * request params. GROUPS drives both directions, so its titles must stay unique: they are the key
 * by which a panel group finds its request field again.
 */
import type { FilterParams } from '../api/params';
import type { FilterField, FilterItem, FilterItems } from '../api/records';

export interface CabinetFilter {
  text: string;
  isChecked: boolean;
  data: FilterItem;
}

export interface CabinetFilterGroup {
  title: string;
  filters: CabinetFilter[];
  multipleChoiceEnable: boolean;
}

export interface CabinetFilterModel {
  filterGroups: CabinetFilterGroup[];
  resultCount: number;
}

/**
 * Groups with sendsId put the item's id into the request; the others send the text shown.
 */
const GROUPS: { title: string; field?: FilterField; sendsId?: boolean }[] = [
  // No request has a field for this group, so it gets no items and the panel leaves it out.
  { title: '酒款' },
  { title: '类型', field: 'wineClass' },
  { title: '酒龄', field: 'wineAge', sendsId: true },
  { title: '价格', field: 'winePrice', sendsId: true },
  { title: '国家', field: 'country' },
  { title: '产区', field: 'area' },
  { title: '葡萄品种', field: 'grapeVariety' },
];

/**
 * The source item is kept in data because transformFilterParams needs its id later.
 */
const transiformToFilterItemList = (items: FilterItem[]): CabinetFilter[] =>
  items.map(data => ({ text: data.name ?? '', isChecked: !!data.isCheck, data }));

const transiformToGroupModel = (
  title: string,
  items?: FilterItem[] | null,
  multipleChoiceEnable = false,
): CabinetFilterGroup => ({
  title,
  filters: transiformToFilterItemList(items ?? []),
  multipleChoiceEnable,
});

/** Converts between the server's filter items and the filter panel's. */
export const CollectWineFilterService = {
  transiformToFilterItemList,
  transiformToGroupModel,

  // A group without a field passes undefined on and so ends up with an empty filter list.
  transiformToResultModel: (items: FilterItems): CabinetFilterModel => ({
    filterGroups: GROUPS.map(({ title, field }) => transiformToGroupModel(title, field && items[field])),
    resultCount: items.count ?? 0,
  }),

  // Fields without a ticked filter are left out. Ticking an item with id 3 under 价格 and 法国 under
  // 国家 gives winePrice 3 and country 法国.
  transformFilterParams(filterGroups?: CabinetFilterGroup[] | null): FilterParams {
    const params: FilterParams = {};
    for (const { title, field, sendsId } of GROUPS) {
      // Takes the first ticked filter of a group, so further ticks in that group do not reach the
      // request.
      const ticked = filterGroups
        ?.find(group => group.title === title)
        ?.filters.find(filter => filter.isChecked);
      if (field && ticked) params[field] = sendsId ? (ticked.data.id ?? '') : ticked.text;
    }
    return params;
  },
};
