import { type ReactNode, useEffect } from 'react';

import { Config } from '@/core/config';
import { useUserInfo } from '@/core/store/accessors';
import { crashReports } from '@/platform/crashReports';

/** Lets every crash report tell whose app it was. */
export function SentryProvider({ children }: { children: ReactNode }) {
  const user = useUserInfo();
  const userId = String(user?.id ?? '');
  const phoneNumber = user?.phone ?? '';

  useEffect(() => {
    crashReports.setExtras({
      additionalInfo: 'Thông tin thêm cần thiết',
      userRole: 'user',
      environment: Config.IS_STAGING ? 'staging' : 'production',
      userId,
      phoneNumber,
    });
  }, [userId, phoneNumber]);

  return children;
}
