import { act, waitFor } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type ReportType, useAppAnalytics } from './useAppAnalytics';

test('polls each period until its figures are available, and then stops', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { result } = await renderHookAs('ada', () => {
    const [reportType, setReportType] = useState<ReportType>('week');
    return { ...useAppAnalytics({ reportType }), setReportType };
  });
  const nextPoll = () => act(() => vi.advanceTimersByTimeAsync(5000));

  for (const [reportType, days] of [
    ['week', 7],
    ['month', 30],
  ] as const) {
    act(() => result.current.setReportType(reportType));
    await waitFor(() => expect(result.current.data.status).toBe('running'));
    await nextPoll();
    await waitFor(() => expect(result.current.data.status).toBe('available'));
    expect(result.current.data.dailyActivity?.activeUsers.values).toHaveLength(days);
  }

  const fetch = vi.spyOn(globalThis, 'fetch');
  await nextPoll();
  expect(fetch.mock.calls.filter(([url]) => String(url).includes('GetAppAnalytics'))).toEqual([]);
});
