import { TrackingService } from '@/shell/tracking';

/** Reports that a package was not paid for: once for all failures on the page, and again by whoever leaves. */
export function failureReport(packageTime: string | undefined) {
  let isReported = false;
  const report = () => {
    if (packageTime) void TrackingService.logMKT(`User_Purchase_${packageTime}_Fail`);
  };
  return {
    note(address: string): void {
      if (isReported || !address.includes('error')) return;
      isReported = true;
      report();
    },
    leave: report,
  };
}
