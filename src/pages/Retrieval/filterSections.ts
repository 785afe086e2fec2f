import { hasEnded, type Phase } from '@/store/filterData/actions';
import type { FilterDataResult, FilterOption } from '@/store/filterData/records';
import { type ConditionField, type Conditions, noChoice, type RetrievalState } from './retrievalModel';

export const FilterDataTitle = {
  Channel: '渠道',
  Varietys: '类型',
  Countrys: '国家',
  ProductArea: '产区',
  Grapes: '酿酒葡萄品种',
  Prices: '价格',
  Rating: '评分',
  TopicCategorys: '系列',
  TopicGrading: '分级',
} as const;

interface SectionKind {
  title: string;
  options: keyof FilterDataResult;
  field: ConditionField;
  columns: number;
  startsCollapsed?: boolean;
}

export interface FilterSection extends SectionKind {
  data: FilterOption[];
}

const titles = FilterDataTitle;
const kinds: SectionKind[] = [
  { title: titles.Channel, options: 'Channel', field: 'Type', columns: 3, startsCollapsed: true },
  { title: titles.Varietys, options: 'Varietys', field: 'VarietyIds', columns: 3 },
  { title: titles.Countrys, options: 'Countrys', field: 'AreaIds', columns: 3 },
  { title: titles.ProductArea, options: 'ProductArea', field: 'ProductAreaIds', columns: 2 },
  { title: titles.Grapes, options: 'Grapes', field: 'GrapeIds', columns: 3, startsCollapsed: true },
  { title: titles.Prices, options: 'Prices', field: 'PriceIds', columns: 3 },
  { title: titles.Rating, options: 'Score', field: 'ScoreId', columns: 3 },
  { title: titles.TopicCategorys, options: 'TopicCategorys', field: 'TopicCategoryIds', columns: 2 },
  { title: titles.TopicGrading, options: 'TopicGrading', field: 'TopicGradingIds', columns: 2 },
];

/** The titles of the sections whose value the page fixes. */
export const getFilterItemShowBlackNameList = (state: Partial<RetrievalState>) =>
  kinds
    .filter(({ field }) => {
      const value = state[field];
      return field !== 'PriceIds' && typeof value === 'number' && value !== 0 && value !== noChoice(field);
    })
    .map(({ title }) => title);

/** The sections of a filter response, in the order in which they show. */
export const remoldData = (result?: FilterDataResult | null, hiddenTitles: string[] = []): FilterSection[] =>
  kinds.flatMap(kind => {
    const options = result?.[kind.options];
    if (!options?.length || hiddenTitles.includes(kind.title)) return [];
    return {
      ...kind,
      data: options.filter(option => option && (kind.field !== 'PriceIds' || option.Id !== 0)),
    };
  });

export const withoutCounts = (sections: FilterSection[]): FilterSection[] =>
  sections.map(section => ({ ...section, data: section.data.map(({ Id, Name }) => ({ Id, Name })) }));

/** The filter request reports its start too, and a refusal as done without data. */
export const sectionsStatus = (phase: Phase<FilterDataResult>) =>
  !hasEnded(phase) ? 'loading' : phase.responseData ? 'ready' : 'failed';

export const getCheckedItemNames = (ids: number[], options: FilterOption[]) =>
  options.filter(({ Id }) => ids.includes(Number(Id))).map(({ Name }) => Name);

export const getAllCheckedItemNames = (conditions: Conditions, sections: FilterSection[]) =>
  sections.flatMap(({ field, data }) =>
    conditions[field][0] ? getCheckedItemNames(conditions[field], data) : [],
  );

/** A section's ids after a tap on one of its options. The score is a single choice, which only a reset clears. */
export const toggleOption = (field: ConditionField, ids: number[], id: number) => {
  if (field === 'ScoreId') return [id];
  const chosen = ids.filter(other => other !== 0 && other !== noChoice(field));
  const next = chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id];
  return next.length > 0 ? next : [noChoice(field)];
};
