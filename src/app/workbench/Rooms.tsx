import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { selectAppConfiguration } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { wait } from '@/core/wait';
import { room } from '@/realtime/services';
import { chooseLesson } from '@/realtime/workbench/chooseLesson';
import { $router } from '@/shell/router';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

/** Its videos lie beside the page that it shows. */
function openDemo(): void {
  const { TAVO_COLLAB_URL: site } = selectAppConfiguration(store.getState());
  const video = (name: string) => new URL(`/roomdemo/${name}.webm`, site).href;
  $router.push('RoomDemo', {
    modURL: video('teacher'),
    userURL: video('learner'),
    topicTitle: 'Living with other people',
    topicID: 13,
  });
}

/** In a lesson, or it would have nothing to control. */
async function openControlBar(): Promise<void> {
  if (!$router.isInRoom()) await room.onRequestJoin(await chooseLesson());
  while (!$router.isInRoom()) {
    if (room.snapshot.get().currentState === 'idle') return;
    await wait(200);
  }
  $router.push('RoomControlBar');
}

async function openRating(): Promise<void> {
  const { data: [latest] = [] } = expectSuccess(await api.popup.getHistoryRate());
  if (!latest) throw new Error('Nobody has rated this learner yet.');
  $router.push('RattingHistoryScreen', { id: latest.id });
}

/** What belongs to lessons, and to which nothing in the app leads yet. */
export function Rooms() {
  const controlBar = useTask(openControlBar);
  const rating = useTask(openRating);
  return (
    <Section title="RoomDemo, RoomControlBar, RattingHistoryScreen">
      <Opener label="Demo lesson" onPress={openDemo} />
      <Opener label="Older controls, in a lesson" onPress={() => void controlBar.run()} />
      <Opener label="Latest rating" onPress={() => void rating.run()} />
    </Section>
  );
}
