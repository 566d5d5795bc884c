import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef } from '@/ui';
import { useIsInFront } from '@/ui/overlay/useIsInFront';

import type { FriendPlace } from './friendBlock';
import { LearnerProfile } from './LearnerProfile';

export interface FriendStatusRef {
  /** Opens the profile of the learner with this id. */
  present: (id: number) => void;
}

interface FriendStatusModalProps {
  ref?: Ref<FriendStatusRef>;
  type?: FriendPlace;
  /** Called when one of the lessons leads away from here. */
  onClose?: () => void;
}

/** Another learner's profile. Whoever can't reach the sheet opens it by `EVENT_EMITTER.OPEN_MODAL_INFO_USER`. */
export function FriendStatusModal({ ref, type, onClose }: FriendStatusModalProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [id, setId] = useState(0);
  const handle = useRef<FriendStatusRef>({
    present(learner) {
      if (!learner) return;
      setId(learner);
      sheet.current?.present();
    },
  }).current;
  useImperativeHandle(ref, () => handle, [handle]);
  // Covered pages may have such a sheet, too.
  const isInFront = useIsInFront();
  useEffect(
    () => (isInFront ? EVENT_EMITTER.OPEN_MODAL_INFO_USER.listen(handle.present) : undefined),
    [isInFront, handle],
  );
  const leave = () => {
    onClose?.();
    sheet.current?.dismiss();
  };
  return (
    <BottomSheet ref={sheet} height={0.8} dim={0.8} isDetached label={t('profile.profile')}>
      <LearnerProfile key={id} id={id} type={type} home="VN" onLeave={leave} />
    </BottomSheet>
  );
}
