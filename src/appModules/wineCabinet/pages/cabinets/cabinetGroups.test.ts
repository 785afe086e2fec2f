import { expect, test } from 'vitest';
import { cardOf, groupCabinets } from './cabinetGroups';

test('a cabinet without a screen stays one although it has a user name', () => {
  const groups = groupCabinets([
    { id: 1, userName: 'u1' },
    { id: 2, cabinetType: 'LB-1800' },
    { id: 3, cabinetType: 'LB360', userName: 'u1' },
    { id: 4, userName: '' },
  ]);
  expect(groups).toMatchObject({
    WithScreen: [{ id: 2 }, { id: 4 }],
    WithNoScreen: [{ id: 3 }],
    VirCabinet: [{ id: 1, cabinetType: 'VirCabinet' }],
  });
});

test.each([
  [true, false, 'online'],
  [true, true, 'offline'],
  [false, false, 'offline'],
])('isOnLine %s with standBy %s is %s', (isOnLine, standBy, state) =>
  expect(cardOf({ id: 1, isOnLine, standBy }, []).state).toBe(state),
);
