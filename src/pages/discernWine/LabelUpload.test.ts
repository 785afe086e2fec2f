import { expect, test, vi } from 'vitest';
import { compressPhoto } from '@/platform/photoCompression';
import { LabelUpload } from './LabelUpload';

vi.mock('@/platform/photoCompression', () => ({ compressPhoto: vi.fn(async () => 'data:image/jpeg,small') }));

const setUp = () => {
  const options = { send: vi.fn(), cancelRequest: vi.fn(), onSuccess: vi.fn(), onFailure: vi.fn() };
  return { ...options, upload: new LabelUpload(options) };
};

test('an upload cancelled during compression is not sent, and the next one is', async () => {
  const { upload, send } = setUp();
  const first = upload.start('first', { UserName: 'first' });
  upload.cancel();
  await Promise.all([first, upload.start('second', { UserName: 'second' })]);
  expect(send.mock.calls.map(([form]) => form.get('UserName'))).toEqual(['second']);
});

test('only the newest attempt reports, and a finished one has nothing to cancel', async () => {
  const { upload, send, cancelRequest, onSuccess } = setUp();
  await upload.start('photo', {});
  await upload.start('photo', {});
  for (const [index, [, callbacks]] of send.mock.calls.entries()) callbacks.callBackSuccessFn(index);
  upload.cancel();
  expect(onSuccess.mock.calls).toEqual([[1]]);
  expect(cancelRequest).toHaveBeenCalledTimes(1);
});

test('a failed compression is told apart from a file that cannot be attached', async () => {
  const { upload, send, onFailure } = setUp();
  vi.mocked(compressPhoto).mockRejectedValueOnce(new Error('too large')).mockResolvedValueOnce('nowhere');
  await upload.start('photo', {});
  await upload.start('photo', {});
  expect(onFailure.mock.calls).toEqual([['compression'], ['start']]);
  expect(send).not.toHaveBeenCalled();
});
