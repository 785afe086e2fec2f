import { expect, test } from 'vitest';
import { hosts, type Mode } from './settings';
import { urlsOf } from './UrlUtil';

test('each mode has its own hosts and falls back to production', () => {
  const production = urlsOf('Pro');
  expect(urlsOf('Test').getAppAPIBaseUrl()).toBe(`https://${hosts.appApi.Test}`);
  expect(urlsOf('Test').getDataAnalysisAPIBaseUrl()).toMatch(/^http:.*:8891\/api$/);
  expect(urlsOf('CS').getDataAnalysisAPIBaseUrl()).toBe(production.getDataAnalysisAPIBaseUrl());
  expect(urlsOf('CS').getJFShopAppBaseUrl()).toBe(production.getJFShopAppBaseUrl());
  expect(urlsOf('Other' as Mode).getAppBaseUrl()).toBe(production.getAppBaseUrl());
  expect(urlsOf('Test').getWineKnowledgeIndexUrl()).toBe(production.getWineKnowledgeIndexUrl());
});
