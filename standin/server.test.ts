import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { hosts, requestSalt } from '@/config/settings';
import { createServer } from './server';

let server: FastifyInstance;
let origin: string;
beforeAll(async () => {
  server = await createServer();
  origin = await server.listen({ port: 0 });
});
afterAll(() => server.close());
beforeEach(() => control('reset', {}));

const post = (url: string, body: object) =>
  fetch(origin + url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
const control = (name: string, body: object) => post(`/_control/${name}`, body);
const shopApi = (path: string, body: object) => post(`/_host/${hosts.appApi.Pro}${path}`, body);
const updateFile = () => fetch(`${origin}/_host/${hosts.appApi.Test}/app/update_IOS.json?v=1`);

test('a rule holds for so many requests, in the order of the rules', async () => {
  await control('rules', { path: '/App/update', status: 503, body: { why: 'closed' } });
  await control('rules', { path: hosts.appApi.Test, times: 2, drop: true });
  const answer = await updateFile();
  expect([answer.status, await answer.json()]).toEqual([503, { why: 'closed' }]);
  await expect(updateFile()).rejects.toThrow('fetch failed');
  await expect(updateFile()).rejects.toThrow('fetch failed');
  expect((await updateFile()).ok).toBe(true);

  const before = Date.now();
  await control('rules', { path: 'update_IOS', delayMs: 120 });
  expect((await updateFile()).ok).toBe(true);
  expect(Date.now() - before).toBeGreaterThanOrEqual(119);
});

test('a wrong signature is refused, and the log tells what came', async () => {
  const timestamp = 1_790_000_000_000;
  const md5Code = createHash('md5').update(`${timestamp}${requestSalt}`).digest('hex').toUpperCase();
  const ask = async (code: string) =>
    (await shopApi('/common/getAppInitConfig', { timestamp, md5Code: code })).json();
  expect(await ask(md5Code)).toMatchObject({ ResultState: true, IsEnableShanYanSdk: true });
  expect(await ask(md5Code.toLowerCase())).toMatchObject({ ResultState: false, ResultMessage: '签名错误' });

  const log = await (await fetch(`${origin}/_control/requests?path=GetAppInitConfig`)).json();
  expect(log).toMatchObject([
    {
      method: 'POST',
      host: hosts.appApi.Pro,
      path: '/common/getAppInitConfig',
      body: { timestamp, md5Code },
    },
    { body: { md5Code: md5Code.toLowerCase() } },
  ]);
});

test('pictures are drawings for browsers and pixels for phones', async () => {
  const picture = `${origin}/_host/${hosts.image.Pro}/bottle/1001.png`;
  const browser = await fetch(picture, { headers: { accept: 'image/avif,image/svg+xml,*/*' } });
  expect(browser.headers.get('content-type')).toBe('image/svg+xml');
  expect(await browser.text()).toContain('拉菲古堡');
  const phone = await fetch(picture, { headers: { accept: 'image/*' } });
  expect(
    Buffer.from(await phone.arrayBuffer())
      .subarray(1, 4)
      .toString(),
  ).toBe('PNG');
  expect((await fetch(`${origin}/_host/${hosts.image.Pro}/bottle/7.png`)).status).toBe(404);
});
