import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { HeaderRight } from '@/shell/header';
import { $router } from '@/shell/router';
import { Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

/** Leads from the conversations to the people. */
export function FriendsButton() {
  const { t } = useTranslation();
  return (
    <HeaderRight>
      <Icon
        icon="friends"
        size={24}
        color={COLOR.white}
        accessibilityLabel={t('profile.friends.friend')}
        onPress={() => $router.push('Friend')}
        containerStyle={styles.square}
      />
    </HeaderRight>
  );
}

const styles = StyleSheet.create({
  square: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLOR.indigo[600],
  },
});
