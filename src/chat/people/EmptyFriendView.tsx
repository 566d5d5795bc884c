import { useTranslation } from '@/i18n';

import { NobodyView } from './NobodyView';

/** In place of friends: the learner has none yet, or none of that name. */
export function EmptyFriendView({ name }: { name?: string }) {
  const { t } = useTranslation();
  const text = name ? t('profile.friends.no_result_search', { name }) : t('profile.friends.nofriend');
  return <NobodyView text={text} noteTx="profile.friends.speak" />;
}
