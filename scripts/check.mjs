// Types, lint and unit tests.
import { bin, install, run } from './lib/prepare.mjs';

install();
run(bin('tsc'), []);
run(bin('biome'), ['check', '.']);
run(bin('vitest'), ['run']);
