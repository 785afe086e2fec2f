import { expect, test } from 'vitest';
import { plantings } from './index.web';

const cookie = { name: 'Aun', value: 'a1', domain: '.marvessanhk.example', expiration: '' };

test('a cookie reaches the pages of its own domain and of no other', () => {
  expect(plantings(cookie)).toEqual(['Aun=a1; path=/_host/www.marvessanhk.example']);
  const main = plantings({ ...cookie, domain: '.marvessan.example' });
  expect(main).toContain('Aun=a1; path=/_host/www.marvessan.example');
  expect(main).toContain('Aun=a1; path=/_host/know.marvessan.example');
  expect(main.join()).not.toContain('marvessanhk');
});

test('the app’s far date ends it, a name or value adds no attribute', () => {
  const expiration = '3200-05-20T12:30:00.00-05:00';
  expect(plantings({ ...cookie, name: 'a;b', value: '1; path=/', expiration })).toEqual([
    'a%3Bb=1%3B path=/; path=/_host/www.marvessanhk.example; expires=Sat, 20 May 3200 17:30:00 GMT',
  ]);
});
