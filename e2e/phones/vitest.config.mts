import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const root = fileURLToPath(new URL('../..', import.meta.url));

/** Each system's scenes are split over this many processes. */
const SHARDS = 3;

const project = (name: string, file: string, provide: object) => ({
  extends: true as const,
  test: { name, include: [`e2e/phones/${file}.test.mjs`], provide },
});

export default defineConfig({
  root,
  resolve: { alias: { '@': `${root}src` } },
  test: {
    testTimeout: 90_000,
    hookTimeout: 30_000,
    projects: [
      project('build', 'build', {}),
      ...['android', 'ios'].flatMap(os => [
        project(os, '{journeys,fallbacks,abilities}', { os }),
        ...Array.from({ length: SHARDS }, (_, shard) =>
          project(`${os} scenes ${shard + 1}`, 'scenes', { os, shard: [shard, SHARDS] }),
        ),
      ]),
    ],
  },
});
