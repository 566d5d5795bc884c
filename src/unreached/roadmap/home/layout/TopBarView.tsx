/*
 * The top row of the home: menu button and logo at the start, support and the learner's avatar at
 * the end. An empty view between them takes up the free width and so pushes the two groups apart.
 * Apart from the avatar picture, which comes from the store, the row depends on no data and works
 * before anything has loaded.
 */
import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { openSupport } from '@/shell/support';
import { Avatar, BGIconButton, Icon, RoundButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** The ways out of the home: the menu, help, and the learner's own page. */
export function TopBarView() {
  const { t } = useTranslation();
  const avatar = useUserInfo()?.avatar;
  // openSupport is wrapped in a function so that the press event is not passed to it as an
  // argument.
  return (
    <View style={styles.bar}>
      <BGIconButton
        icon="menuShadow"
        bgIcon="buttonYellowCircle"
        accessibilityLabel={t('tabbar.account')}
        onPress={() => $router.push('Menu')}
        style={styles.disc}
      />
      <Icon icon="logo" accessibilityLabel="Tavo" />
      <View style={styles.space} />
      <RoundButton
        icon="customerSupport2"
        diameter={40}
        backgroundColor={COLOR.white}
        accessibilityLabel={t('menu.support')}
        onPress={() => openSupport()}
      />
      <Avatar
        uri={avatar}
        size={36}
        label={t('tabbar.profile')}
        onPress={() => $router.push('ProfileScreen')}
        style={styles.ring}
      />
    </View>
  );
}

/**
 * The avatar's 36 and the ring's padding of 2 on either side make 40, as wide as the menu disc and
 * the support button. A radius of 20 is half of that.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingVertical: 8 },
  disc: { width: 40, height: 40 },
  space: { flex: 1 },
  ring: { padding: 2, borderRadius: 20, backgroundColor: COLOR.white },
});
