import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const require = createRequire(import.meta.url);
const appConfig = resolve('app.config.js');
// The instance that app.config.js reads, not the one that Vitest would import.
const { UrlUtil } = require('tsx/cjs/api').require(resolve('src/config/UrlUtil.ts'), appConfig);

let project: string;
beforeEach(() => {
  project = mkdtempSync(join(tmpdir(), 'plain-http-'));
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllEnvs();
  rmSync(project, { recursive: true });
});

/** The hosts of each `domain-config` in a release's rules, with these base URLs and https for all others. */
const plainHttpHosts = async (baseUrls: Record<string, string>, backend: string) => {
  for (const name of Object.keys(UrlUtil))
    vi.spyOn(UrlUtil, name).mockReturnValue(baseUrls[name] ?? 'https://shop.test');
  vi.stubEnv('EXPO_PUBLIC_BACKEND', backend);
  delete require.cache[appConfig];
  const { plugins } = require(appConfig)({ config: require(resolve('app.json')).expo });
  const withPlainHttp = require('./withPlainHttp');
  const [, hosts] = plugins.find(([plugin]: unknown[]) => plugin === withPlainHttp);
  const { mods } = withPlainHttp({}, hosts);
  await mods.android.dangerous({ modRequest: { platformProjectRoot: project } });
  const rules = readFileSync(join(project, 'app/src/main/res/xml/network_security_config.xml'), 'utf8');
  return rules
    .split('<domain-config ')
    .slice(1)
    .map(config => config.match(/(?<=>)[^<]+(?=<\/domain>)/g) ?? []);
};

// With an empty `domain-config` or a repeated host an Android release crashes at its first request.
test.each([
  ['no plain http', {}, '', []],
  [
    'two ports of one host',
    { getDiscernWineBaseUrl: 'http://label.test:18085', getAPI2BaseUrl: 'http://Label.test/api' },
    '',
    [['label.test']],
  ],
  [
    'a stand-in at an IP address that also recognises labels',
    { getDiscernWineBaseUrl: 'http://192.168.1.20:18085', getAPI2BaseUrl: 'http://api.test' },
    'http://192.168.1.20:8081',
    [['192.168.1.20', 'api.test']],
  ],
])('the network rules of a release: %s', async (_, baseUrls, backend, expected) => {
  expect(await plainHttpHosts(baseUrls, backend)).toEqual(expected);
});
