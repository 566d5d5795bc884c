import { expect, test, vi } from 'vitest';

import { TrackingService } from '@/shell/tracking';

import { failureReport } from './failureReport';

vi.mock('@/shell/tracking', () => ({ TrackingService: { logMKT: vi.fn() } }));

const reported = (packageTime?: string) => {
  const logMKT = vi.mocked(TrackingService.logMKT).mockClear();
  const report = failureReport(packageTime);
  ['/pay', '/pay/Error', '/pay/error?card=1', '/pay/error', '/pay'].forEach(report.note);
  const onPage = logMKT.mock.calls.length;
  report.leave();
  report.leave();
  return [onPage, ...logMKT.mock.calls.flat()];
};

test('a payment that fails is reported once, and again by whoever leaves', () => {
  expect(reported('3month')).toEqual([1, 'User_Purchase_3month_Fail', 'User_Purchase_3month_Fail']);
  expect(reported()).toEqual([0]);
});
