import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { api } from '@/core/api';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { $notifier } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { useRoom } from '@/realtime';
import { $router } from '@/shell/router';
import { FailureView, LongList, RefreshControl } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import type { LongListRef } from '@/ui/list';

import { ModInfoModal, useModInfoRef } from '../profile/ModInfoModal';
import { withoutBlocked } from '../relation/blocked';
import { useTeacherColumns } from '../teachers/useTeacherColumns';
import { BookTimeView } from '../times/BookTimeView';
import type { AvailableTeachers } from './AvailableTeachers';
import { entriesOf, type Entry, keyOf, tooltipPlace } from './entries';
import type { Lesson } from './lesson';
import { ListModEmptyView } from './ListModEmptyView';
import { ListModHeader } from './ListModHeader';
import { SessionLimitModal, type SessionLimitRef } from './SessionLimitModal';
import { TeacherChoice } from './TeacherChoice';
import { TeacherRow } from './TeacherRow';
import { useTooltipJump } from './useTooltipJump';

const REFUSAL_SHOWS_FOR_MS = 5000;
/** No tabs stand below the list, and the buttons on a card need its width. */
const MEDIA_SHARE = 0.6;

interface ListModViewProps {
  lesson: Lesson;
  teachers: AvailableTeachers;
  onPressFilterMod: () => void;
}

/** The teachers, and what opens from their cards. */
export function ListModView({ lesson, teachers, onPressFilterMod }: ListModViewProps) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<LongListRef>(null);
  const info = useModInfoRef();
  const limit = useRef<SessionLimitRef>(null);
  const room = useRoom();
  const refresh = () => void teachers.refresh();
  const [choice] = useState(
    () =>
      new TeacherChoice(lesson, {
        room,
        bookings: api.topicRegistration,
        refresh,
        tell: (error) => $notifier.errorMessage(error, REFUSAL_SHOWS_FOR_MS),
        offerUpgrade: (message) => limit.current?.present(message),
        // By then the learner may be elsewhere.
        leave: () => $router.current()?.name === 'SelectMod' && $router.popToRoot(),
      }),
  );
  useEffect(() => choice.end, [choice]);

  const { favoriteMods, other, isLoaded, isRefreshing, error } = useStateOf(teachers.state);
  const { starting, checking, booking } = useStateOf(choice.state);
  const relations = useAppSelector(({ relation }) => relation.mods.entities);
  const lists = useMemo(
    () => ({ favoriteMods: withoutBlocked(favoriteMods, relations), other: withoutBlocked(other, relations) }),
    [favoriteMods, other, relations],
  );
  const columns = useTeacherColumns(NUM_OF_COLS, MEDIA_SHARE);
  const entries = useMemo(() => (isLoaded ? entriesOf(lists, columns) : []), [isLoaded, lists, columns]);
  const tooltip = tooltipPlace(lists, entries);
  useTooltipJump(list, tooltip.scrollTo);

  const showInfo = useCallback((teacher: ModeratorSummary) => info.current?.onShow(teacher), [info]);
  const row = ({ item }: { item: Entry }) =>
    item.type === 'header' ? (
      <ListModHeader header={item} onPressFilterMod={onPressFilterMod} />
    ) : (
      <TeacherRow
        row={item}
        columns={columns}
        starting={starting}
        checking={checking}
        explained={tooltip.teacherId}
        onPress={choice.start}
        onSchedule={choice.book}
        onPressInfo={showInfo}
      />
    );
  return (
    <>
      <LongList
        ref={list}
        data={entries}
        keyExtractor={keyOf}
        renderItem={row}
        refreshControl={<RefreshControl refreshing={isRefreshing && isLoaded} onRefresh={refresh} />}
        ListEmptyComponent={
          error ? <FailureView error={error} onRetry={refresh} /> : <ListModEmptyView columns={columns} />
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      />
      <ModInfoModal ref={info} />
      <SessionLimitModal ref={limit} />
      {booking && (
        <BookTimeView
          key={booking.opening}
          mod={booking.teacher}
          timeShiftID={lesson.timeShiftId}
          scheduleId={lesson.scheduleId}
          hashtagID={lesson.hashtagId}
          topicID={lesson.topicId}
          roadmapID={lesson.roadmapId}
          onBack={choice.closeTimes}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: SPACE.gridEdge },
});
