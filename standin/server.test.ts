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

test('rules apply in order, each to its number of requests', async () => {
  await control('rules', { path: '/App/update', status: 503, body: { why: 'closed' } });
  await control('rules', { path: hosts.appApi.Test, times: 2, drop: true });
  const response = await updateFile();
  expect([response.status, await response.json()]).toEqual([503, { why: 'closed' }]);
  await expect(updateFile()).rejects.toThrow('fetch failed');
  await expect(updateFile()).rejects.toThrow('fetch failed');
  expect((await updateFile()).ok).toBe(true);

  const before = Date.now();
  await control('rules', { path: 'update_IOS', delayMs: 120 });
  expect((await updateFile()).ok).toBe(true);
  expect(Date.now() - before).toBeGreaterThanOrEqual(119);
});

test('an empty rule is refused, and clearing reports the rules that no request met', async () => {
  for (const rule of [{}, { path: '', drop: true }, { path: 'update_IOS' }])
    expect((await control('rules', rule)).status).toBe(400);
  await control('rules', { path: 'update_IOS', times: 9, status: 503 });
  await control('rules', { path: '/_host/', drop: true });
  await updateFile();
  expect(await (await control('rules/clear', {})).json()).toMatchObject({ unused: [{ path: '/_host/' }] });
  expect((await updateFile()).ok).toBe(true);
});

test.each([
  ['this origin', { headers: { host: 'localhost:8080', origin: 'http://localhost:8080' } }, 200],
  ['another site', { headers: { origin: 'https://evil.test' } }, 403],
  ['a name pointed at this machine', { headers: { host: 'evil.test:8080' } }, 403],
  ['another machine', { remoteAddress: '192.168.1.7' }, 403],
])('the control routes, called from %s', async (_, caller, status) => {
  for (const call of [{ url: '/_control/requests' }, { url: '/_CONTROL/reset', method: 'POST' as const }]) {
    const response = await server.inject({ ...call, ...caller });
    expect(response.statusCode).toBe(status);
    expect(response.headers).not.toHaveProperty('access-control-allow-origin');
  }
});

test('a wrong signature is refused, and both requests are logged', async () => {
  const timestamp = 1_790_000_000_000;
  const md5Code = createHash('md5').update(`${timestamp}${requestSalt}`).digest('hex').toUpperCase();
  const send = async (code: string) =>
    (await shopApi('/common/getAppInitConfig', { timestamp, md5Code: code })).json();
  expect(await send(md5Code)).toMatchObject({ ResultState: true, IsEnableShanYanSdk: true });
  expect(await send(md5Code.toLowerCase())).toMatchObject({ ResultState: false, ResultMessage: '签名错误' });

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

test('pictures are SVG for browsers and PNG for phones, thumbnails JPEG, and all limited in size', async () => {
  const picture = `${origin}/_host/${hosts.image.Pro}/bottle/1001.png`;
  const browser = await fetch(picture, { headers: { accept: 'image/avif,image/svg+xml,*/*' } });
  expect(browser.headers.get('content-type')).toBe('image/svg+xml');
  expect(await browser.text()).toContain('拉菲古堡');
  const thumbnail = await fetch(`${origin}/_host/${hosts.image.Pro}/thumbnail/1001.jpg`, {
    headers: { accept: 'image/svg+xml,*/*' },
  });
  expect(thumbnail.headers.get('content-type')).toBe('image/jpeg');
  const phone = await fetch(picture, { headers: { accept: 'image/*' } });
  expect(
    Buffer.from(await phone.arrayBuffer())
      .subarray(1, 4)
      .toString(),
  ).toBe('PNG');
  expect((await fetch(`${origin}/_host/${hosts.image.Pro}/bottle/7.png`)).status).toBe(404);
  expect((await fetch(`${origin}/_host/${hosts.image.Pro}/view/cellar.png?size=30000x30000`)).status).toBe(
    400,
  );
});
