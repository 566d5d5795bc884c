import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useTask } from '@/core/useTask';
import { useRoom } from '@/realtime';
import { PillButton } from '@/ui';

import { joinButtonOf } from './lessonRules';

/** The room tells by itself what goes wrong. */
const ignore = (): void => undefined;

/** Leads into a booked lesson, while it can be joined. The service may still open a door that looks closed. */
export function JoinButton({ lesson }: { lesson: RegisteredTopic }) {
  const { onAccept } = useRoom();
  const { isBusy, run } = useTask(onAccept, ignore);
  const { room_id } = lesson;
  const button = joinButtonOf(lesson);
  if (!button) return null;
  return (
    <PillButton
      tx="common.join"
      look={button.is_enable ? 'outline' : 'quiet'}
      isLoading={isBusy}
      onPress={() => room_id && void run(room_id)}
    />
  );
}
