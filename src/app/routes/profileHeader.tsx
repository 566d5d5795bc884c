import { useTranslation } from '@/i18n';
import { HeaderRight } from '@/shell/header';
import { useProfilePage } from '@/shell/router';
import { Icon } from '@/ui/icons';
import { I18Text } from '@/ui/text/I18Text';

import type { PageOptions } from './RouteTable';

function SettingsButton({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  const open = useProfilePage();
  return (
    <HeaderRight>
      <Icon
        icon="settings"
        size={24}
        testID={testID}
        accessibilityLabel={t('profile.menu_setting')}
        onPress={() => open('Setting')}
      />
    </HeaderRight>
  );
}

/** Above the profile, which is a tab's first page and a page of its own: it leaves room for a way back. */
export const profileHeader = (testID?: string): PageOptions => ({
  headerTitle: () => (
    <I18Text tx="profile.bottom_nav_account" role="heading" aria-level={1} size="lg" weight="bold" numberOfLines={1} />
  ),
  headerShadowVisible: false,
  headerRight: () => <SettingsButton testID={testID} />,
});
