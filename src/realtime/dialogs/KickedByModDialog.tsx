import { I18Text, MainButton } from '@/ui';

import { usePopup } from '../popups/usePopup';
import { DialogCard } from './DialogCard';
import { DialogPicture } from './DialogPicture';

/** The teacher has removed the learner from the room. */
export function KickedByModDialog({ modName }: { modName: string }) {
  const { hidePopup } = usePopup();
  return (
    <DialogCard>
      <DialogPicture icon="tavoKick" size={160} />
      <I18Text
        tx="common.modKickNotice"
        txOptions={{ modName }}
        size="md"
        weight="bold"
        align="center"
        role="heading"
      />
      <MainButton tx="common.iUnderstood" look="blue" onPress={() => hidePopup()} />
    </DialogCard>
  );
}
