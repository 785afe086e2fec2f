import type { Id } from '@/store/api/params';

export interface FilterOption {
  Id: number;
  Name: string;
  Count?: number;
}

/** What a product list can be filtered by; a section without options may be missing. */
export interface FilterDataResult {
  Channel?: FilterOption[];
  Varietys?: FilterOption[];
  Countrys?: FilterOption[];
  ProductArea?: FilterOption[];
  Grapes?: FilterOption[];
  Prices?: FilterOption[];
  Score?: FilterOption[];
  TopicCategorys?: FilterOption[];
  TopicGrading?: FilterOption[];
  SubTopicCategorys?: FilterOption[];
}

/** For the sections of a filter. */
export interface FilterQuery {
  module: Id;
  topicCategoryId?: Id;
  varietyId?: Id;
  Capacity?: string;
}
