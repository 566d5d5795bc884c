import type { RegisteredTopic, TrialRegistration } from '@/core/model/topicRecords';
import { useTask } from '@/core/useTask';
import { useRoom } from '@/realtime';

import { joinButtonOf } from './lessonRules';

export type Joinable = Pick<RegisteredTopic | TrialRegistration, 'buttons' | 'room_id'>;

interface Door {
  /** The service may still open one that looks closed. */
  isOpen: boolean;
  isBusy: boolean;
  join: () => void;
}

/** The room tells by itself what goes wrong. */
const ignore = (): void => undefined;

/** The way into a booked lesson, while it can be joined. */
export function useJoin(lesson?: Joinable): Door | undefined {
  const { onAccept } = useRoom();
  const { isBusy, run } = useTask(onAccept, ignore);
  const button = lesson && joinButtonOf(lesson);
  const { room_id } = lesson ?? {};
  return button && { isOpen: button.is_enable, isBusy, join: () => void (room_id && run(room_id)) };
}
