import { expect, test } from 'vitest';
import { parseHtml } from '@/components/ui/parseHtml';
import { TextUtil } from './TextUtil';

test.each(Object.entries(TextUtil))('%s renders as one space', (_, entity) =>
  expect(parseHtml(`红${entity}酒`, 14)).toEqual([expect.stringMatching(/^红\s酒$/)]),
);
