import { beforeEach, expect, test } from 'vitest';
import type { ArticlesParams } from '@/store/mainPage/actions';
import type { TopicPageParams } from '@/store/memberShopIndexPage/actions';
import { homeFeed } from './homeFeed';

let topics: TopicPageParams[];
let articles: ArticlesParams[];
let feed: ReturnType<typeof homeFeed>;

beforeEach(() => {
  topics = [];
  articles = [];
  feed = homeFeed({
    requestTopic: params => void topics.push(params),
    requestArticles: params => void articles.push(params),
  });
});

const series = (id: number) => ({
  id,
  productType: 1,
  showWhiteWine: false,
  Title: '',
  ProductCount: 1,
  Products: [{ Id: id, Type: 1, Name: '' }],
});
const resolveTopic = (PageCount: number, { pageIndex, callBackSuccessFn } = topics.at(-1)!) =>
  callBackSuccessFn?.({ PageIndex: pageIndex, PageCount, IndexTopicCategoryModel: series(pageIndex) });
const article = { subject: '', summary: '', hitCount: 0, urls: '' };
const resolveArticles = (Count: number, { callBackSuccessFn } = articles.at(-1)!) =>
  callBackSuccessFn?.({ Count, ResultData: [article] });
const settled = () => new Promise(resolve => setTimeout(resolve));
const rows = () => feed.getState().items.map(({ kind }) => kind);

test('topics come one by one, the articles at once after the last, and then the end', async () => {
  feed.loadMore();
  expect(topics).toEqual([]);
  feed.reload();
  expect(feed.getState().showFoot).toBe(1);
  feed.loadMore();
  expect(topics).toHaveLength(1);
  resolveTopic(2);
  await settled();
  expect(feed.getState().showFoot).toBe(2);
  feed.loadMore();
  resolveTopic(2);
  await settled();
  const series = ['topic', 'topicProducts', 'topic', 'topicProducts', 'articleHeader'];
  expect(rows()).toEqual(series);
  expect(feed.getState().showFoot).toBe(1);
  resolveArticles(2);
  await settled();
  feed.loadMore();
  resolveArticles(2);
  await settled();
  feed.loadMore();
  expect(rows()).toEqual([...series, 'article', 'article']);
  expect(feed.getState().showFoot).toBe(3);
  expect([topics, articles].map(requests => requests.map(({ pageIndex }) => pageIndex))).toEqual([
    [1, 2],
    [1, 2],
  ]);
});

test.each([
  ['fails', () => topics[0]!.callBackFailFn?.('请求失败')],
  ['brings nothing', () => topics[0]!.callBackSuccessFn?.()],
])('a topic that %s leads on to the articles', async (_, respond) => {
  feed.reload();
  respond();
  await settled();
  expect(rows()).toEqual(['articleHeader']);
  expect(articles).toHaveLength(1);
});

test('a retry requests the failed page of articles and no topic, also when the feed begins with the articles', async () => {
  feed.reload();
  topics[0]!.callBackFailFn?.('请求失败');
  await settled();
  articles[0]!.callBackFailFn?.('请求失败');
  await settled();
  expect(feed.getState().showFoot).toBe(-1);
  feed.loadMore();
  expect(articles.map(({ pageIndex }) => pageIndex)).toEqual([1, 1]);
  expect(topics).toHaveLength(1);
});

test('a page without articles is the end', async () => {
  feed.reload();
  resolveTopic(1);
  await settled();
  articles[0]!.callBackSuccessFn?.({ Count: 5, ResultData: [] });
  await settled();
  expect(feed.getState().showFoot).toBe(3);
});

test('responses from before a reload change nothing', async () => {
  feed.reload();
  resolveTopic(1);
  await settled();
  feed.reload();
  resolveArticles(1, articles[0]);
  await settled();
  resolveTopic(1, topics[0]);
  await settled();
  expect(rows()).toEqual([]);
  expect(articles).toHaveLength(1);
  resolveTopic(2);
  await settled();
  expect(rows()).toEqual(['topic', 'topicProducts']);
});

test.each([
  ['topic and articles fail', true, false, true],
  ['there are no topics', false, false, false],
  ['a later page of articles fails', true, true, false],
])('whether nothing has loaded when %s', async (_, topicFails, hasArticles, expected) => {
  feed.reload();
  if (topicFails) topics[0]!.callBackFailFn?.('请求失败');
  else topics[0]!.callBackSuccessFn?.();
  await settled();
  if (hasArticles) {
    resolveArticles(2);
    await settled();
    feed.loadMore();
  }
  articles.at(-1)!.callBackFailFn?.('请求失败');
  await settled();
  expect(feed.hasLoadedNothing()).toBe(expected);
});
