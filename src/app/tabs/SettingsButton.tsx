import { useTranslation } from '@/i18n';
import { HeaderRight } from '@/shell/header';
import { useProfilePage } from '@/shell/router';
import { Icon } from '@/ui/icons';

/** Leads from the profile's header to the settings. */
export function SettingsButton({ testID }: { testID?: string }) {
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
