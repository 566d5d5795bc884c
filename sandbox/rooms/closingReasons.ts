import { RoomClosedReasonCode } from '../../src/core/model/enums.ts';

/** Why a room ended, by code, as its closing event tells the learner. */
export const CLOSING_REASONS: Record<string, { en: string; vi: string }> = {
  [RoomClosedReasonCode.NO_ASSIGN_MOD]: {
    en: 'No teacher could be found for this lesson.',
    vi: 'Không tìm được giáo viên cho buổi học này.',
  },
  [RoomClosedReasonCode.PENDING_TIME_UP]: {
    en: 'All teachers are busy at the moment.',
    vi: 'Hiện tại tất cả giáo viên đều bận.',
  },
  [RoomClosedReasonCode.MOD_OUT]: {
    en: 'The teacher lost the connection.',
    vi: 'Giáo viên đã mất kết nối.',
  },
  time_up: { en: 'The time of this lesson is over.', vi: 'Buổi học đã hết giờ.' },
  mod_closed: { en: 'The teacher has ended the lesson.', vi: 'Giáo viên đã kết thúc buổi học.' },
  user_left: { en: 'You left the lesson.', vi: 'Bạn đã rời khỏi buổi học.' },
};
