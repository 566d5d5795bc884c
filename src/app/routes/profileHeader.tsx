import { I18Text } from '@/ui/text/I18Text';

import { SettingsButton } from '../tabs/SettingsButton';
import type { PageOptions } from './RouteTable';

/** Above the profile, which is a tab's first page and a page of its own: it leaves room for a way back. */
export const profileHeader = (testID?: string): PageOptions => ({
  headerTitle: () => (
    <I18Text tx="profile.bottom_nav_account" role="heading" aria-level={1} size="lg" weight="bold" numberOfLines={1} />
  ),
  headerShadowVisible: false,
  headerRight: () => <SettingsButton testID={testID} />,
});
