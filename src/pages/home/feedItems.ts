import type { MrjdArticle, RecommendBlockModel } from '@/store/mainPage/records';
import type { IndexTopicCategoryModel, ProductItemModel } from '@/store/productList/records';

/**
 * One piece of the feed, no higher than a card: the list never has to draw a whole series while it is flung
 * past.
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

/** A series: its head, then its wines two by two. */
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

/** What the shop recommends stands at the head of the articles. */
export const withRecommended = (items: FeedItem[], recommended: FeedItem[]): FeedItem[] =>
  items.flatMap(item => (item.kind === 'articleHeader' ? [...recommended, item] : [item]));
