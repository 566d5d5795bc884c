import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { $router, onPageChange } from '@/shell/router';
import { TapShield } from '@/ui';
import { Motion, useLast } from '@/ui/motion';
import { MOVES_FOR_MS } from '@/ui/motion/types';
import { usePresence } from '@/ui/motion/usePresence';
import { Portal, useBackKey } from '@/ui/overlay';

import { callManager, room } from '../services';
import { CallingView } from './CallingView';

/** The page of a search or a lesson, while one stands. */
const lessonPage = () => (['Room', 'SearchRoom'] as const).find($router.isMounted);

/** Covers the app from the ringing of a call until its lesson shows. It stands once. */
export function IncomingCallHost() {
  const { t } = useTranslation();
  const call = useStateOf(callManager.current);
  const page = useSyncExternalStore(onPageChange, lessonPage, lessonPage);
  const isShown = call !== undefined && (call.isAnswered ? page !== 'Room' : call.isInApp);
  const last = useLast(isShown ? call : undefined);
  const { isPresent } = usePresence(isShown, MOVES_FOR_MS);
  // What lies under the call stays as it is.
  useBackKey(() => undefined, isShown);
  return (
    <>
      {isPresent && last && (
        <Portal layer="call">
          <Motion
            isShown={isShown}
            style={StyleSheet.absoluteFill}
            role="alertdialog"
            aria-label={t('room.room_calling_notice_title')}
          >
            <CallingView payload={last.payload} isAnswered={last.isAnswered} onCancel={() => room.onCancelSearch()} />
          </Motion>
        </Portal>
      )}
      <TapShield of={isShown ? 'call' : page} />
    </>
  );
}
