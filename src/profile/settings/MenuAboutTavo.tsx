import { settings } from '@/core/config';
import { useAppConfiguration } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { openBrowserTab } from '@/platform/links';
import { Divider } from '@/ui';

import { Card } from '../rows/Card';
import { SettingItemView } from '../rows/SettingItemView';

/** The contract is written in Vietnamese, whatever the learner reads. */
const legalPage = (name: string): string => `${settings.website}/vi/legal/${name}`;

/** What the learner has agreed to, and who is behind the app. */
export function MenuAboutTavo() {
  const { t } = useTranslation();
  const { ABOUT_TAVO = '' } = useAppConfiguration();
  return (
    <Card>
      <SettingItemView
        iconName="bookmark"
        title={t('profile.setting.menu_termandservice')}
        onPress={() => void openBrowserTab(legalPage('user_agreement'))}
      />
      <Divider />
      <SettingItemView
        iconName="knightshield"
        title={t('profile.setting.menu_policies')}
        onPress={() => void openBrowserTab(legalPage('privacy_policy'))}
      />
      <Divider />
      <SettingItemView
        iconName="group"
        title={t('profile.setting.menu_about')}
        onPress={() => void openBrowserTab(ABOUT_TAVO)}
      />
    </Card>
  );
}
