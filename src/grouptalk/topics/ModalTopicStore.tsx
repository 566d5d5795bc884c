import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, Header } from '@/ui';

import { HashtagGrid } from './HashtagGrid';
import { ModalTopicStoreDetail, type TopicStoreDetailRef } from './ModalTopicStoreDetail';

export interface TopicStoreRef {
  open: (level: number) => void;
}

/** Topics for a group room, by hashtag. */
export function ModalTopicStore({ ref }: { ref: Ref<TopicStoreRef> }) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const detail = useRef<TopicStoreDetailRef>(null);
  const [level, setLevel] = useState(-1);
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(
    ref,
    () => ({
      open(asked) {
        setLevel(asked);
        sheet.current?.present();
      },
    }),
    [],
  );
  useEffect(
    () =>
      EVENT_EMITTER.CLOSE_ALL_MODAL_TOPICS.listen(() => {
        close();
        detail.current?.close();
      }),
    [],
  );
  const title = t('roomTalk.topic.titleHeader');
  return (
    <>
      <BottomSheet ref={sheet} height={1} hasHandle={false} pulledBy="nothing" keepsContent label={title}>
        <Header title={title} onBack={close} />
        <HashtagGrid
          level={level}
          onPick={({ id, image, code, topic_count }) =>
            detail.current?.open({ level, hashTagId: id, imgUrl: image, code, topicCount: topic_count })
          }
        />
      </BottomSheet>
      <ModalTopicStoreDetail ref={detail} />
    </>
  );
}
