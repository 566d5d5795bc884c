/*
 * Loads the suggested teachers of one type page by page and lays them out in as many columns as
 * `useTeacherColumns` allows. All rows share one profile modal, which a press reaches through the
 * `info` ref, so opening a profile sets no state here.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { $notifier } from '@/core/notices';
import { Pages } from '@/core/paging/Pages';
import { MessageView, PagedList, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ModInfoModal, useModInfoRef } from '../profile/ModInfoModal';
import { LoadingTeacher } from './LoadingTeacher';
import type { TeacherTab } from './TeacherTab';
import { TeacherViewItem } from './TeacherViewItem';
import { useTeacherColumns } from './useTeacherColumns';

const skeleton = [0, 1, 2].map((row) => <LoadingTeacher key={row} />);

/** The teachers of one kind whom the service suggests. */
export function TeacherList({ type }: { type: TeacherTab }) {
  const info = useModInfoRef();
  const columns = useTeacherColumns();
  // The loader is bound to `type`. TeachersScreen keys each list by its type, so a list keeps the
  // one it began with.
  const pages = usePages(
    () => new Pages((next) => api.common.getModSuggestTab(next, type), { tell: $notifier.errorMessage }),
  );
  // Stays the same function while `info` does, so a new column count alone doesn't hand the list
  // another `renderItem`. The ref is read at the press; without a mounted modal nothing happens.
  const row = useCallback(
    ({ item }: { item: ModeratorSummary }) => (
      <TeacherViewItem item={item} onPress={(teacher) => info.current?.onShow(teacher)} />
    ),
    [info],
  );
  return (
    <>
      <PagedList
        pages={pages}
        renderItem={row}
        numColumns={columns}
        skeleton={skeleton}
        more={<LoadingTeacher />}
        empty={<MessageView icon="zeriRevAtCorner" tx="mod.empty" />}
        hasRetry
        contentContainerStyle={styles.list}
      />
      <ModInfoModal ref={info} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACE.gridEdge, paddingBottom: 24 },
});
