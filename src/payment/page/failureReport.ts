import { TrackingService } from '@/shell/tracking';

/** Reports that a package was not paid for: once for all failures on the page, and once when the learner leaves. */
export function failureReport(packageTime: string | undefined) {
  const reported = new Set<string>();
  const report = (reason: 'refused' | 'left') => {
    if (!packageTime || reported.has(reason)) return;
    reported.add(reason);
    void TrackingService.logMKT(`User_Purchase_${packageTime}_Fail`);
  };
  return {
    note: (address: string) => void (address.includes('error') && report('refused')),
    /** A second press can come while the page closes. */
    leave: () => report('left'),
  };
}
