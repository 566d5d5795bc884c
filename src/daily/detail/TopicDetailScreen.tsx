import { useRef } from 'react';

import { useParams } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { ListRoomListenScreen } from '../listen/ListRoomListenScreen';
import { UIMobile } from './UIMobile';
import { UITablet } from './UITablet';
import { useTopicDetail } from './useTopicDetail';

const Layout = isTablet ? UITablet : UIMobile;

/** All that a learner can know about a topic before taking a lesson on it. */
export default function TopicDetailScreen() {
  const { id } = useParams('TopicDetailScreen');
  const topic = useTopicDetail(id);
  const recordings = useRef<BottomSheetRef>(null);
  return (
    <Screen
      safeAreaEdges={isTablet ? ['top', 'bottom'] : ['bottom']}
      backgroundColor={isTablet ? COLOR.background[500] : COLOR.white}
    >
      <Layout topic={topic} onPressListen={() => recordings.current?.present()} />
      <BottomSheet ref={recordings} height={0.8} isDetached label="Listen">
        <ListRoomListenScreen
          topicId={id}
          topicName={topic?.title ?? ''}
          onClose={() => recordings.current?.dismiss()}
        />
      </BottomSheet>
    </Screen>
  );
}
