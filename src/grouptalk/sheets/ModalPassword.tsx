import { useEffect, useRef } from 'react';

import { EVENT_EMITTER } from '@/core/events';

import { PasswordSheet, type PasswordSheetRef } from './PasswordSheet';

/** Asks for the password of a private room. `EVENT_EMITTER.OPEN_MODAL_PASSWORD` opens it. */
export function ModalPassword() {
  const sheet = useRef<PasswordSheetRef>(null);
  useEffect(() => EVENT_EMITTER.OPEN_MODAL_PASSWORD.listen((roomId) => sheet.current?.present(roomId)), []);
  return <PasswordSheet ref={sheet} />;
}
