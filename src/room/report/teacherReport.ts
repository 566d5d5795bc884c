/*
 * Turns the ticked reasons into the report's data, without state or sending, and tells beforehand
 * whether words are missing.
 */
import type { TeacherReport } from '@/core/api/relation';
import type { RoomRecord } from '@/core/model/roomRecords';
import type { ReportReason } from '@/core/model/socialRecords';

/** One of the reasons asks for words, and there are none. */
export const lacksDetail = (ticked: readonly ReportReason[], detail: string): boolean =>
  detail.trim() === '' && ticked.some((reason) => reason.detail_required);

/**
 * Reasons that ask for words all get the same trimmed `detail`; the others send their own content.
 * With no room the teacher's id becomes 0.
 */
export const teacherReport = (
  ticked: readonly ReportReason[],
  detail: string,
  room: Pick<RoomRecord, 'id' | 'moderator'> | undefined,
): Omit<TeacherReport, 'nonce'> => ({
  reasons: ticked.map(({ id, content, detail_required }) => ({
    reason_id: id,
    reason_detail: detail_required ? detail.trim() : content,
  })),
  objective: { id: room?.moderator?.id ?? 0, type: 'mod' },
  context: { room_id: room?.id ?? '' },
});
