import type { Ref } from 'react';

export interface FriendStatusRef {
  /** Opens the profile of the learner with this id. */
  present: (id: number) => void;
  dismiss: () => void;
}

/** Under construction. */
export function FriendStatusModal(_props: { ref: Ref<FriendStatusRef>; onClose?: () => void }) {
  return null;
}
