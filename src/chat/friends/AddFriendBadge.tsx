import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useFriendStatsById } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { Icon, Touch, useFocusKept } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { friendBlock } from './friendBlock';
import { addFriend } from './friendship';
import { useFriendTask } from './useFriendTask';

/** On the picture of somebody who may become a friend. */
export function AddFriendBadge({ userId, style }: { userId: number; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const status = useFriendStatsById(userId)?.status;
  const { isBusy, run, shield } = useFriendTask();
  useFocusKept();
  return (
    <>
      {friendBlock(status).buttons.includes('add') && (
        <Touch
          role="button"
          aria-label={t('profile.friends.add_friend')}
          aria-busy={isBusy}
          onPress={() => run(() => addFriend(userId))}
          style={[styles.badge, isBusy && styles.busy, style]}
        >
          <Icon icon="a_add" size={16} />
        </Touch>
      )}
      {shield}
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLOR.white,
    backgroundColor: INK.green,
  },
  busy: { opacity: 0.6 },
});
