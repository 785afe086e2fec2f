import { expect, test } from 'vitest';
import { isRefusedUrl } from './types';

test.each([
  ['JavaScript:alert(1)', true],
  [' \u0001javascript:alert(1)', true],
  ['java\nscr\tipt:alert(1)', true],
  ['DATA:text/html,<script>', true],
  ['blob:https://shop.example/1', true],
  ['File:///etc/passwd', true],
  ['https://shop.example/?next=javascript:alert(1)', false],
  ['tel:400-000-0000', false],
  ['app-settings:', false],
])('%j refused: %s', (url, refused) => expect(isRefusedUrl(url)).toBe(refused));
