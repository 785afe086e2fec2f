import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { hkDomain, mainDomain } from './settings';

test('no other code spells out the domains', () => {
  const files = ['src', 'standin', 'e2e', 'scripts']
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(name => `${folder}/${name}`))
    .filter(name => /\.(tsx?|m?js|css)$/.test(name));
  const spellsDomain = (file: string) => {
    // Without the backslashes of a regular expression.
    const text = readFileSync(file, 'utf8').replaceAll('\\', '');
    return text.includes(mainDomain) || text.includes(hkDomain);
  };
  expect([...files, 'app.json', 'app.config.js', 'index.html'].filter(spellsDomain)).toEqual([
    'src/config/settings.ts',
  ]);
});
