import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

/** In place of friends: the learner has none yet, or none of that name. */
export function EmptyFriendView({ name }: { name?: string }) {
  const { t } = useTranslation();
  const title = name ? t('profile.friends.no_result_search', { name }) : t('profile.friends.nofriend');
  return (
    <View style={styles.view}>
      <Icon icon="multiuser" size={64} />
      <View style={styles.texts}>
        <I18Text text={title} role="heading" size="md" weight="medium" align="center" />
        <I18Text tx="profile.friends.speak" color={COLOR.gray[700]} align="center" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 32 },
  texts: { gap: 4, maxWidth: 400 },
});
