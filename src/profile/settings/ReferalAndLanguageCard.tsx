import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { resources, useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { useProfilePage } from '@/shell/router';
import { Divider, I18Text, Icon, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK } from '@/ui/theme';

import { Card } from '../rows/Card';
import { menuRow } from '../rows/menuRow';
import { SettingItemView } from '../rows/SettingItemView';
import { ToggleSwitch } from './ToggleSwitch';

/** The invitation to friends, and what the learner decides about the account. */
export function ReferalAndLanguageCard() {
  const { t } = useTranslation();
  const open = useProfilePage();
  const user = useUserInfo();
  const isZoomed = useIsZoomed();
  const language = user?.lang ?? getAppLanguage();
  const shown = Object.values(resources).find(({ id }) => id === language);
  return (
    <>
      <Card>
        <Touch role="button" onPress={() => open('Referal')} style={menuRow}>
          <Icon icon="letter" size={24} />
          <View style={styles.texts}>
            <I18Text tx="profile.referral_invite" weight="medium" />
            <I18Text size="xs" color={COLOR.gray[700]}>
              <I18Text tx="profile.your_referral_code_format" size="xs" color={COLOR.gray[700]} />{' '}
              <I18Text text={user?.referral_code} size="xs" weight="bold" color={INK.orange} />
            </I18Text>
          </View>
          {!isZoomed && <Icon icon="arrowRight" size={20} color={INK.gray} />}
        </Touch>
      </Card>
      <Card>
        <SettingItemView
          iconName="squarepassword"
          title={t('profile.menu_change_password')}
          onPress={() => open('ChangePass')}
        />
        <Divider />
        <ToggleSwitch text={t('profile.allowlisten')} />
        <Divider />
        <Touch role="button" onPress={() => open('Language')} style={menuRow}>
          <Icon icon="translate" size={24} />
          <View style={[styles.texts, !isZoomed && styles.inLine]}>
            <I18Text tx="profile.setting.setting_language" style={!isZoomed && styles.texts} />
            {shown && <I18Text text={shown.title} color={COLOR.gray[700]} />}
          </View>
          {shown && !isZoomed && <Icon icon={shown.icon} size={24} />}
        </Touch>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  inLine: { flexDirection: 'row', gap: 12 },
});
