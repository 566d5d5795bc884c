import { StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { Divider, I18Text } from '@/ui';
import { INK } from '@/ui/theme';

/** The packages whose sessions the learner can use. */
export function PackageAvailable() {
  const { t } = useTranslation();
  const inventories = useAppSelector(({ USER }) => USER.availablePackageInventories);
  return inventories?.map(({ id, package: bought, remaining_session, expired_at }) => (
    <View key={id}>
      <Divider />
      <View style={styles.texts}>
        <I18Text text={bought.name} weight="medium" />
        <I18Text
          text={`${t('profile.inventory_package_remain', { num: remaining_session })} ${t('profile.base_session')}`}
          size="xs"
          color={INK.gray}
        />
        <I18Text
          tx="profile.setting.session_time"
          txOptions={{ s: dateFormat(expired_at * 1000, 'dd/MM/yyyy') }}
          size="xs"
          color={INK.gray}
        />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  texts: { gap: 4, paddingVertical: 12 },
});
