import { beforeEach, expect, test } from 'vitest';
import type { ArticlesParams } from '@/store/mainPage/actions';
import type { TopicPageParams } from '@/store/memberShopIndexPage/actions';
import { HomeFeed } from './HomeFeed';

let topics: TopicPageParams[];
let articles: ArticlesParams[];
let feed: HomeFeed;

beforeEach(() => {
  topics = [];
  articles = [];
  feed = new HomeFeed(
    { askTopic: params => void topics.push(params), askArticles: params => void articles.push(params) },
    () => {},
  );
});

const series = (id: number) => ({
  id,
  productType: 1,
  showWhiteWine: false,
  Title: '',
  ProductCount: 1,
  Products: [{ Id: id, Type: 1, Name: '' }],
});
const answerTopic = (PageCount: number, { pageIndex, callBackSuccessFn } = topics.at(-1)!) =>
  callBackSuccessFn?.({ PageIndex: pageIndex, PageCount, IndexTopicCategoryModel: series(pageIndex) });
const article = { subject: '', summary: '', hitCount: 0, urls: '' };
const answerArticles = (Count: number, { callBackSuccessFn } = articles.at(-1)!) =>
  callBackSuccessFn?.({ Count, ResultData: [article] });
const rows = () => feed.state.mrjdList.map(({ kind }) => kind);

test('series come one by one, the articles at once after the last, and then the end', () => {
  feed.loadMore();
  expect(topics).toEqual([]);
  feed.refresh();
  expect(feed.state.showFoot).toBe(1);
  feed.loadMore();
  expect(topics).toHaveLength(1);
  answerTopic(2);
  expect(feed.state.showFoot).toBe(2);
  feed.loadMore();
  answerTopic(2);
  const series = ['topic', 'topicProducts', 'topic', 'topicProducts', 'articleHeader'];
  expect(rows()).toEqual(series);
  expect(feed.state.showFoot).toBe(1);
  answerArticles(2);
  feed.loadMore();
  answerArticles(2);
  feed.loadMore();
  expect(rows()).toEqual([...series, 'article', 'article']);
  expect(feed.state.showFoot).toBe(3);
  expect([topics, articles].map(asked => asked.map(({ pageIndex }) => pageIndex))).toEqual([
    [1, 2],
    [1, 2],
  ]);
});

test.each([
  ['fails', () => topics[0]!.callBackFailFn?.('请求失败')],
  ['brings nothing', () => topics[0]!.callBackSuccessFn?.()],
])('a series that %s leads on to the articles', (_, answer) => {
  feed.refresh();
  answer();
  expect(rows()).toEqual(['articleHeader']);
  expect(articles).toHaveLength(1);
});

test('a failed page of articles is told, and asked for again', () => {
  feed.refresh();
  answerTopic(1);
  articles[0]!.callBackFailFn?.('请求失败');
  expect(feed.state.showFoot).toBe(-1);
  feed.loadMore();
  expect(articles.map(({ pageIndex }) => pageIndex)).toEqual([1, 1]);
});

test('a page without articles is the end', () => {
  feed.refresh();
  answerTopic(1);
  articles[0]!.callBackSuccessFn?.({ Count: 5, ResultData: [] });
  expect(feed.state.showFoot).toBe(3);
});

test('answers from before a refresh change nothing', () => {
  feed.refresh();
  answerTopic(1);
  feed.refresh();
  answerArticles(1, articles[0]);
  answerTopic(1, topics[0]);
  expect(rows()).toEqual([]);
  expect(articles).toHaveLength(1);
  answerTopic(2);
  expect(rows()).toEqual(['topic', 'topicProducts']);
});
