import { useEffect, useRef, useState } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, MainButton } from '@/ui';
import { fetchIcons } from '@/ui/icons';

import { Notice } from '../Notice';

fetchIcons('zeriRevAtCorner');

/** The room is over. `EVENT_EMITTER.OPEN_MODAL_END_ROOM` opens it. */
export function ModalEndRoom() {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [reason, setReason] = useState('');
  useEffect(
    () =>
      EVENT_EMITTER.OPEN_MODAL_END_ROOM.listen((said) => {
        setReason(said);
        sheet.current?.present();
      }),
    [],
  );
  return (
    <BottomSheet ref={sheet} dim={0.8} hasHandle={false} label={t('roomTalk.roomEnded')}>
      <Notice
        icon="zeriRevAtCorner"
        title="roomTalk.roomEnded"
        text={reason || { tx: 'roomTalk.roomEndedDes' }}
        lines={3}
      >
        <MainButton label={t('common.ok').toUpperCase()} onPress={() => sheet.current?.dismiss()} />
      </Notice>
    </BottomSheet>
  );
}
