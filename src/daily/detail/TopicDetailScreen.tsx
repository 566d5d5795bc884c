/*
 * Loads the topic by the id in the params and hands it to the layout that fits the screen's width.
 * The sheet with others' lessons belongs to the screen, and the layouts open it only through
 * `onPressListen`.
 */
import { useRef } from 'react';

import { useTranslation } from '@/i18n';
import { useParams } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, Screen } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { ListRoomListenScreen } from '../listen/ListRoomListenScreen';
import { UIMobile } from './UIMobile';
import { UITablet } from './UITablet';
import { useTopicDetail } from './useTopicDetail';

/** All that a learner can know about a topic before taking a lesson on it. */
export default function TopicDetailScreen() {
  const { t } = useTranslation();
  const { id } = useParams('TopicDetailScreen');
  const topic = useTopicDetail(id);
  const recordings = useRef<BottomSheetRef>(null);
  const isWide = useIsWide();
  // The layouts are different components, so a change of width mounts the other one afresh and its
  // state starts over. The sheet lies outside and stays.
  const Layout = isWide ? UITablet : UIMobile;
  // Narrow screens leave out the top edge so that the picture reaches up to it. `UIMobile` and
  // `TopBar` add that inset themselves.
  return (
    <Screen
      safeAreaEdges={isWide ? ['top', 'bottom'] : ['bottom']}
      backgroundColor={isWide ? COLOR.background[500] : COLOR.white}
    >
      <Layout topic={topic} onPressListen={() => recordings.current?.present()} />
      <BottomSheet ref={recordings} height={0.8} isDetached label={t('common.listen')}>
        <ListRoomListenScreen
          topicId={id}
          topicName={topic?.title ?? ''}
          onClose={() => recordings.current?.dismiss()}
        />
      </BottomSheet>
    </Screen>
  );
}
