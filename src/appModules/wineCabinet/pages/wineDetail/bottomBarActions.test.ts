import { expect, test } from 'vitest';
import { bottomBarActions } from './bottomBarActions';

test.each([
  [
    'a stored catalogue wine',
    { type: 0, positionStr: '2层A' },
    undefined,
    'favorite enterWineList buy addWineList',
  ],
  ['not in the cabinet', { type: 0, positionStr: '' }, 'LB-1800', 'favorite enterWineList buy'],
  ['a custom wine', { type: 1, positionStr: '2层A' }, 'LB-1800', 'enterWineList addWineList'],
  ['without a screen', { type: 0, positionStr: '2层A' }, 'LB360', 'buy'],
  ['without a screen, not for sale', { type: 0, priceType: -1 }, 'LB360', ''],
  ['without a screen, custom', { type: 1 }, 'LB360', ''],
])('%s', (_, wine, deviceModel, expected) =>
  expect(bottomBarActions(wine, deviceModel).join(' ')).toBe(expected),
);
