import { useEffect, useRef } from 'react';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { $router, onPageChange } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, FailureView } from '@/ui';
import { lazyView } from '@/ui/lazyView';
import { useLast } from '@/ui/motion';

import { closeListenRoom, listenedTopic } from './listenRoom';
import type { ListRoomListenScreenProps } from './ListRoomListenScreen';

const ListRoomListenScreen = lazyView<ListRoomListenScreenProps>(
  () => import('./ListRoomListenScreen').then((module) => ({ default: module.ListRoomListenScreen })),
  { Failed: FailureView },
);

/** The sheet that `useListenRoomModal` opens. It stands once, above the screens. */
export function ListenRoomProvider() {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const topic = useStateOf(listenedTopic);
  const shown = useLast(topic);
  useEffect(() => {
    if (!topic) return sheet.current?.dismiss();
    sheet.current?.present();
    // It belongs to the page that it was opened on: a call, for one, may lead away from under it.
    const page = $router.current()?.key;
    return onPageChange(() => {
      if ($router.current()?.key !== page) closeListenRoom();
    });
  }, [topic]);
  return (
    <BottomSheet ref={sheet} height={0.8} isDetached label={t('common.listen')} onDismiss={closeListenRoom}>
      {shown && (
        <ListRoomListenScreen
          key={shown.topicID}
          topicId={shown.topicID}
          topicName={shown.title}
          onClose={closeListenRoom}
        />
      )}
    </BottomSheet>
  );
}
