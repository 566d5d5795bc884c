import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { LoadingTeacher, ModInfoModal, TeacherViewItem, useModInfoRef, useTeacherColumns } from '@/booking';
import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useCached } from '@/core/queries/useCached';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { TrackingService } from '@/shell/tracking';
import { FailureView, LongList, MessageView, RefreshControl } from '@/ui';
import { SPACE } from '@/ui/layout/space';

const FRESH_FOR_MS = 60_000;

/** Who can give a first lesson on a topic. */
const useFetchAvailableModerators = (topicId: Id, isTomorrow: boolean) =>
  useCached({
    queryKey: ['Fetch_Available_Moderators', topicId, isTomorrow],
    queryFn: () => api.topics.getAvailableMods(topicId, isTomorrow).then(expectSuccess),
    staleTime: FRESH_FOR_MS,
  });

/** The teachers who can take the chosen topic. */
export function NativeTeacherView() {
  const { topicSelected } = useSetUpTrialLesson();
  const isGlobal = !useIsTrialVietNamUser();
  const info = useModInfoRef();
  const columns = useTeacherColumns();
  const { data, isFetching, error, refetch } = useFetchAvailableModerators(topicSelected?.topic_id ?? '', true);
  const { other_moderators = [], favorite_moderators = [] } = data?.data ?? {};
  const teachers = [...other_moderators, ...favorite_moderators];

  const card = useCallback(
    ({ item }: { item: ModeratorSummary }) => {
      const open = () => {
        info.current?.onShow(item);
        void TrackingService.logMKT('Click_Teacher_Test', isGlobal);
      };
      return <TeacherViewItem item={item} onPress={open} />;
    },
    [info, isGlobal],
  );
  const reload = () => void refetch();
  const nothing = isFetching ? (
    <LoadingTeacher />
  ) : error ? (
    <FailureView error={error} onRetry={reload} />
  ) : (
    <MessageView icon="zeriRevAtCorner" tx="global.noDataTeacher" />
  );
  return (
    <>
      <LongList
        data={teachers}
        renderItem={card}
        // A favourite can be among the others, too.
        keyExtractor={({ id }, place) => `${id} ${place}`}
        numColumns={columns}
        ListEmptyComponent={nothing}
        refreshControl={<RefreshControl refreshing={isFetching && teachers.length > 0} onRefresh={reload} />}
        contentContainerStyle={styles.list}
      />
      <ModInfoModal ref={info} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: SPACE.gridEdge, paddingBottom: 24 },
});
