import { OnlineStatus } from '@/chat';
import { useListenRoomModal } from '@/daily/listen/listenRoom';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

const TOPIC = { id: 13, title: 'Living with other people' };

/** Just now, and some minutes and hours ago. */
const SEEN = [0, 10, 200].map((minutes) => Date.now() - minutes * 60_000);

/** What shows other learners, and stands on no page of its own. */
export function People() {
  const { open } = useListenRoomModal();
  return (
    <Section title="OnlineStatus, useListenRoomModal">
      {SEEN.map((time) => (
        <OnlineStatus key={time} updateAt={time} />
      ))}
      <Opener label="Recorded lessons" onPress={() => open(TOPIC.id, TOPIC.title)} />
    </Section>
  );
}
