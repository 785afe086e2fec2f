import { afterEach, expect, test, vi } from 'vitest';
import { QRScannerView } from './QRScannerView';

afterEach(() => vi.useRealTimers());

test('a code that stays in view is reported once a second, and never late', () => {
  vi.useFakeTimers();
  const results: string[] = [];
  const view = new QRScannerView({
    title: '扫一扫',
    renderHeaderView: () => null,
    onScanResult: ({ data }) => results.push(data!),
  });
  for (const [wait, data] of [
    [0, 'at once'],
    [300, 'at 300'],
    [600, 'at 900'],
    [100, 'at 1000'],
    [500, 'at 1500'],
  ] as const) {
    vi.advanceTimersByTime(wait);
    view.onScanResult({ data, type: 'QR_CODE' });
  }
  vi.advanceTimersByTime(5000);
  expect(results).toEqual(['at once', 'at 1000']);
});
