import { EFavoriteStatus } from '@/core/model/enums';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useModStatsById } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { PillButton, TapShield } from '@/ui';

import type { RelationConfirmRef } from '../relation/RelationConfirmModal';

interface SwitchButtonProps {
  item: ModeratorSuggestion;
  /** The list that the row stands in: a teacher who was taken out of it can be put back. */
  type: 'Favourite' | 'Block';
  onAsk: RelationConfirmRef['onShow'];
  onRestore: () => Promise<void>;
}

/** Undoes how the learner stands to a teacher, after a question, or brings it back at once. */
export function SwitchButton({ item, type, onAsk, onRestore }: SwitchButtonProps) {
  const { moderator_id: id, moderator_info: info } = item;
  const { favorite_status: status } = useModStatsById(id);
  const { isBusy, run } = useTask(onRestore);
  const ask = (about: 'remove' | 'unblock') => () => onAsk(about, { ...info, id });
  const restore = { isLoading: isBusy, onPress: () => void run() };
  return (
    <>
      {status === EFavoriteStatus.FAVORITE && (
        <PillButton tx="relation.favorited" look="tinted" onPress={ask('remove')} />
      )}
      {status === EFavoriteStatus.BLOCK && <PillButton tx="relation.unblock" look="blue" onPress={ask('unblock')} />}
      {status === EFavoriteStatus.NONE &&
        (type === 'Favourite' ? (
          <PillButton tx="relation.favorite" look="filled" {...restore} />
        ) : (
          <PillButton tx="relation.block" {...restore} />
        ))}
      <TapShield of={status} isUnderFinger />
    </>
  );
}
