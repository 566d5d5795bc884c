import { PillButton } from '@/ui';

import { type Joinable, useJoin } from './useJoin';

/** Leads into a booked lesson, while it can be joined. */
export function JoinButton({ lesson }: { lesson: Joinable }) {
  const door = useJoin(lesson);
  if (!door) return null;
  return (
    <PillButton tx="common.join" look={door.isOpen ? 'outline' : 'quiet'} isLoading={door.isBusy} onPress={door.join} />
  );
}
