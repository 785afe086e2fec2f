import { expect, test } from 'vitest';
import type { AddressModel } from '@/store/address/records';
import { byDistance, positionOf } from './deliveryAddresses';

const shop = { latitude: 31, longitude: 121 };
const METRES_PER_DEGREE = (6_371_000 * Math.PI) / 180;
const at = (Id: number, metres: number) =>
  ({ Id, Lat: 31 + metres / METRES_PER_DEGREE, Lng: 121 }) as AddressModel;
const addresses = [{ Id: 1 } as AddressModel, at(2, 10_001), at(3, 9999), at(4, 50), at(5, 50)];

test.each([
  [10_000, [4, 5, 3, 1], [2]],
  [undefined, [4, 5, 3, 2, 1], []],
])('within %s m', (maxMetres, ...expected) => {
  const { within, beyond } = byDistance(addresses, shop, maxMetres);
  expect([within, beyond].map(list => list.map(({ Id }) => Id))).toEqual(expected);
});

test.each([
  ['徐汇区-湖南路-118弄-302', '湖南路-118弄'],
  ['湖南路-302', '湖南路-302'],
  ['湖南路', '湖南路'],
])('%s is shown as %s', (StreetAddress, text) =>
  expect(positionOf({ ...at(1, 0), StreetAddress })?.address).toBe(text),
);
