import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { openSupport } from '@/shell/support';
import { Icon } from '@/ui/icons';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

import { unreadNotifications } from './unreadNotifications';

interface Props {
  /** Offers the search for topics, to learners who have a level. */
  daily?: boolean;
  blockAccess?: boolean;
}

/** Search, support and inbox, at the right of the tab screens' headers. */
export const TopRightView = memo(function TopRightView({ daily = false, blockAccess = false }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasSearch = useUserInfo()?.level !== UserLevel.TEST && daily && !blockAccess;
  const unread = useStateOf(unreadNotifications);
  const isZoomed = useIsZoomed();
  return (
    <View style={[styles.row, isZoomed && styles.zoomed]}>
      {hasSearch && (
        <Icon icon="search" accessibilityLabel={t('common.search')} onPress={() => $router.push('SearchScreen')} />
      )}
      <Icon icon="support2" accessibilityLabel={t('menu.support')} onPress={() => openSupport()} />
      <View>
        <Icon
          icon="notification"
          size={24}
          accessibilityLabel={unread > 0 ? `${t('notification.title')} (${unread})` : t('notification.title')}
          onPress={() => navigation.navigate('Notification')}
        />
        {unread > 0 && <View style={styles.dot} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  zoomed: { gap: 12 },
  dot: {
    position: 'absolute',
    top: 2,
    end: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: COLOR.red[600],
    pointerEvents: 'none',
  },
});
