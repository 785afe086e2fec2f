import { expect, test } from 'vitest';
import { ALL_CABINETS as ALL, choiceAfterTap } from './cabinetChoice';

test.each([
  ['a cabinet replaces all', [ALL], 8, [8]],
  ['the order of choosing is kept', [8], 7, [8, 7]],
  ['one of two is unchosen', [8, 7], 8, [7]],
  ['the last one stays', [7], 7, [7]],
  ['all replaces the cabinets', [8, 7], ALL, [ALL]],
  ['all stays', [ALL], ALL, [ALL]],
])('%s', (_, chosen, tapped, expected) => expect(choiceAfterTap(chosen, tapped)).toEqual(expected));
