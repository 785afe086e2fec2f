import { expect, test } from 'vitest';
import { recommendedItems, topicItems, withRecommended } from './feedItems';

const product = (Id: number) => ({ Id, Type: 1, Name: `${Id}` });
const Products = [1, 2, 3].map(product);
const topic = { id: 3, productType: 1, showWhiteWine: false, Title: '', ProductCount: 3, Products };
const block = { Title: '', ShowMore: true, MoreUrl: '', Products };

test('a series shows its wines two by two, as records of their own', () => {
  const [head, ...lines] = topicItems(topic);
  expect(head).toEqual({ kind: 'topic', topic });
  const shown = lines.map(line => (line.kind === 'topicProducts' ? line.products : []));
  expect(shown).toEqual([Products.slice(0, 2), Products.slice(2)]);
  expect(shown[0]?.[0]).not.toBe(Products[0]);
});

test('the recommended wines stand before the articles, and nothing does when there are none', () => {
  const feed = [...topicItems(topic), { kind: 'articleHeader' } as const];
  const kinds = (recommended: Parameters<typeof recommendedItems>[0]) =>
    withRecommended(feed, recommendedItems(recommended))
      .slice(3)
      .map(({ kind }) => kind);
  const wines = Products.map(() => 'recommendProduct');
  expect(kinds(block)).toEqual(['recommend', ...wines, 'articleHeader']);
  expect(kinds({ ...block, Products: [] })).toEqual(['articleHeader']);
  expect(kinds(null)).toEqual(['articleHeader']);
});
