import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';

import { NobodyView } from './NobodyView';

/** In place of friends: the learner has none yet, or none of that name. */
export function EmptyFriendView({ name }: { name?: string }) {
  const { t } = useTranslation();
  const text = name ? t('profile.friends.no_result_search', { name }) : t('profile.friends.nofriend');
  // Others who want to talk are in the group rooms.
  const rooms = { tx: 'tabbar.groupTalk', onPress: () => $router.push('GroupTalkScreen') } as const;
  return <NobodyView text={text} noteTx="profile.friends.speak" action={name ? undefined : rooms} />;
}
