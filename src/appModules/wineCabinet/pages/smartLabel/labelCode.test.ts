import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { labelCode } from './labelCode';

test.each([
  ['AB12CD34EF56GH', 'CODE_128', { kind: 'smartLabel', rfId: '12cdef56' }],
  ['0123456789ABCDEF', 'org.iso.Code128', { kind: 'smartLabel', rfId: '234589ab' }],
  ['AB12CD34EF56G', 'CODE_128', { kind: 'other' }],
  ['AB12CD34EF56GH', 'QR_CODE', { kind: 'other' }],
  ['AB12CD34EF56GH', undefined, { kind: 'other' }],
  [`https://${hostName('labelCard')}/12cdef56`, 'CODE_128', { kind: 'labelBack' }],
  ['marvessan:cid\\aii|damaged', 'QR_CODE', { kind: 'damagedScreen' }],
])('%s as %s', (text, type, expected) => expect(labelCode(text, type)).toEqual(expected));
