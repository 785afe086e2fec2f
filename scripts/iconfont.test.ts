import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { codePoints } from '@/components/ui/icons/codePoints';
// @ts-expect-error: a script, it has no types
import { build } from './iconfont.mjs';

test('the font and its names in the repository are up to date with glyphs.txt', async () => {
  for (const [path, content] of Object.entries<Buffer>(await build()))
    expect(content.equals(readFileSync(new URL(path, import.meta.url))), path).toBe(true);
});

test('a name listed twice gets its later glyph', () => {
  expect(codePoints).toMatchObject({
    'icon-tip-line-thin': 0xe855,
    'icon-prompt-thin': 0xe854,
    'icon-ygairport': 0xe7de,
    'icon-grid-full': 0xe81d,
  });
});
