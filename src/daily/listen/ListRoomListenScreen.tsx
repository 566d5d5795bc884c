import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import { FriendStatusModal, type FriendStatusRef } from '@/chat';
import type { TopicRecording } from '@/core/model/afterLessonRecords';
import type { Id } from '@/core/model/Id';
import { useUserInfo } from '@/core/store/accessors';
import { FailureView, LongList, MessageView, SheetHeader } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ListenRoomSkeletonView } from './ListenRoomSkeletonView';
import { RoomListenItem } from './RoomListenItem';
import { useRecordings } from './useRecordings';

export interface ListRoomListenScreenProps {
  topicId: Id;
  topicName: string;
  /** Closes the sheet that holds the list. */
  onClose: () => void;
}

const keyOf = ({ id }: TopicRecording, index: number): string => `${id}-${index}`;

/** The lessons that learners took on a topic and let others hear. It stands in a sheet. */
export function ListRoomListenScreen({ topicId, topicName, onClose }: ListRoomListenScreenProps) {
  const { recordings, error, load } = useRecordings(topicId);
  const ownId = useUserInfo()?.id;
  const teacher = useModInfoRef();
  const learner = useRef<FriendStatusRef>(null);
  const openTeacher = useCallback(
    ({ moderator_id: id, moderator_name: name, moderator_avatar: avatar }: TopicRecording) =>
      teacher.current?.onShow({ id, name, avatar }),
    [teacher],
  );
  const openLearner = useCallback(({ user_id }: TopicRecording) => learner.current?.present(user_id), []);
  return (
    <>
      <SheetHeader text={`Topic: ${topicName}`} onClose={onClose} />
      <LongList
        data={recordings ?? []}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <RoomListenItem
            item={item}
            isLearnedByMe={item.user_id === ownId}
            onPressInfoMod={openTeacher}
            onPressInfoUser={openLearner}
            onClose={onClose}
          />
        )}
        ListEmptyComponent={
          recordings ? (
            <MessageView icon="tavoSorry" tx="roadmap.roomListenEmpty" />
          ) : error ? (
            <FailureView error={error} onRetry={load} />
          ) : (
            <ListenRoomSkeletonView />
          )
        }
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <ModInfoModal ref={teacher} />
      <FriendStatusModal ref={learner} onClose={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { flexGrow: 1, padding: SPACE.page },
});
