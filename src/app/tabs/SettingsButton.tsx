import { useTranslation } from '@/i18n';
import { Icon } from '@/ui/icons';

import { HeaderRight } from '../navigator/HeaderRight';

/** Leads from the profile's header to the settings. */
export function SettingsButton({ onPress, testID }: { onPress: () => void; testID?: string }) {
  const { t } = useTranslation();
  return (
    <HeaderRight>
      <Icon
        icon="settings"
        size={24}
        testID={testID}
        accessibilityLabel={t('profile.menu_setting')}
        onPress={onPress}
      />
    </HeaderRight>
  );
}
