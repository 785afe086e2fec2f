import type { MrjdArticle, RecommendBlockModel } from '@/store/mainPage/records';
import type { IndexTopicCategoryModel, ProductItemModel } from '@/store/productList/records';

/**
 * One row of the feed. Rows are at most one card high, so that a fling never renders a whole topic at once.
 */
export type FeedItem =
  | { kind: 'topic'; topic: IndexTopicCategoryModel }
  | { kind: 'topicProducts'; topic: IndexTopicCategoryModel; products: ProductItemModel[] }
  | { kind: 'recommend'; block: RecommendBlockModel }
  | {
      kind: 'recommendProduct';
      block: RecommendBlockModel;
      product: ProductItemModel;
      index: number;
      sumLength: number;
    }
  | { kind: 'articleHeader' }
  | { kind: 'article'; article: MrjdArticle };

const COLUMNS = 2;

// Cards complete their records in place, and the store holds these as well.
const copy = (product: ProductItemModel) => ({ ...product });

/** A topic's header, then its products in pairs. */
export const topicItems = (topic: IndexTopicCategoryModel): FeedItem[] => {
  const products = (topic.Products ?? []).map(copy);
  const lines = Array.from({ length: Math.ceil(products.length / COLUMNS) }, (_, line) => line * COLUMNS);
  return [
    { kind: 'topic', topic },
    ...lines.map(
      (first): FeedItem => ({
        kind: 'topicProducts',
        topic,
        products: products.slice(first, first + COLUMNS),
      }),
    ),
  ];
};

export const recommendedItems = (block?: RecommendBlockModel | null): FeedItem[] => {
  if (!block?.Products?.length) return [];
  const sumLength = block.Products.length;
  return [
    { kind: 'recommend', block },
    ...block.Products.map(
      (product, index): FeedItem => ({
        kind: 'recommendProduct',
        block,
        product: copy(product),
        index,
        sumLength,
      }),
    ),
  ];
};

/** Inserts the recommended products before the articles. */
export const withRecommended = (items: readonly FeedItem[], recommended: FeedItem[]): FeedItem[] =>
  items.flatMap(item => (item.kind === 'articleHeader' ? [...recommended, item] : [item]));
