import { expect, test } from 'vitest';
import { messageInHash } from './canvasMessage';

const size = { width: 844, height: 300, type: 'canvasSize' };
const message = `&executeFunction<-canvasSize&&arguments<-${JSON.stringify(size)}&`;

test.each([
  ['as it is', `about:blank#${message}`, size],
  ['encoded', `about:blank#${encodeURIComponent(message)}`, size],
  ['with more before and after it', `about:blank#a#x&y<-1&${message}&z<-2&`, size],
  ['without its arguments', 'about:blank#&executeFunction<-canvasSize&', undefined],
  ['with broken arguments', 'about:blank#&executeFunction<-canvasSize&&arguments<-{&', undefined],
  ['that cannot be decoded', `about:blank#%${message}`, undefined],
  ['missing', `about:blank?${message}`, undefined],
])('a message %s', (_, url, args) =>
  expect(messageInHash(url)).toEqual(args && { name: 'canvasSize', args }),
);
