import { expect, test } from 'vitest';
import { gradeLadder } from './gradeLadder';

test.each([
  ['nothing yet, not even the first grade', 0, []],
  ['a little', 0.01, [0]],
  ['exactly at the third grade', 0.5, [0, 1, 2]],
  ['the whole way', 1, [0, 1, 2, 3, 4]],
])('%s', (_, progress, reached) => {
  const ladder = gradeLadder(5, progress, 400);
  expect(ladder.flatMap(({ isReached }, index) => (isReached ? index : []))).toEqual(reached);
});

test.each([2, 3, 5])('%i labels share the whole width, and end 15 beyond their markers', count => {
  const ladder = gradeLadder(count, 0, 400);
  const ends = ladder.map((_, index) =>
    ladder.slice(0, index + 1).reduce((sum, { labelWidth }) => sum + labelWidth, 0),
  );
  expect(ends.at(-1)).toBeCloseTo(400);
  for (let index = 1; index < count - 1; index++) expect(ends[index]).toBeCloseTo(ladder[index]!.x + 15);
});
