import type { TopicOutline } from '@/core/model/topicRecords';

/** What the teacher points at; a new record each time. */
export interface SelectedGuide {
  id: string;
  selectionType: string;
  selectionId?: number;
}

/** Where the teacher points to, or `now` if that is something else; no place for a question that is not there. */
export function guidedPlace(
  outlines: readonly Pick<TopicOutline, 'id'>[],
  guide: SelectedGuide | undefined,
  now: number | undefined,
): number | undefined {
  if (guide?.selectionType !== 'outline') return now;
  const place = outlines.findIndex(({ id }) => id === guide.selectionId);
  return place < 0 ? undefined : place;
}
