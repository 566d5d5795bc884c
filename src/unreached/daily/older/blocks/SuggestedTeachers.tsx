/*
 * Lays suggested teachers out as a row of cards, with a single profile modal for all of them. A
 * press on a card hands that teacher's moderator_info to the modal through a ref, so no state here
 * says whose profile is open and opening one does not draw the row again.
 */
import type { ReactNode } from 'react';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { CardRow } from '@/daily/tab/rows/CardRow';
import type { RowTitleProps } from '@/daily/tab/rows/RowTitle';

import { SuggestedTeacher } from './SuggestedTeacher';

const SIZE = { width: 124, height: 132 };

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

interface SuggestedTeachersProps {
  title: RowTitleProps;
  teachers: readonly ModeratorSuggestion[];
  isLoading?: boolean;
  /** Between the title and the teachers. */
  children?: ReactNode;
}

/** Teachers side by side. Each opens a profile. */
export function SuggestedTeachers({ teachers, ...row }: SuggestedTeachersProps) {
  const info = useModInfoRef();
  // The ref is read at the press, not while drawing: the modal below is mounted after this
  // function is made.
  const teacher = ({ item }: { item: ModeratorSuggestion }) => (
    <SuggestedTeacher mod={item} onOpen={() => info.current?.onShow(item.moderator_info)} />
  );
  return (
    <>
      <CardRow {...row} size={SIZE} data={teachers} keyExtractor={keyOf} renderItem={teacher} />
      <ModInfoModal ref={info} />
    </>
  );
}
