import type { Id } from '@/core/model/Id';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { UIManager } from '@/ui/popover/UIManager';

interface ListenedTopic {
  topicID: Id;
  title: string;
}

/** The topic whose recorded lessons are on show above everything else. */
export const listenedTopic = new State<ListenedTopic | undefined>(undefined);

export const closeListenRoom = (): void => listenedTopic.set(undefined);
session.onEnd(closeListenRoom);

const operations = {
  /** An open popover closes first. */
  async open(topicID: Id, title = ''): Promise<void> {
    const { number } = session;
    void TrackingService.marketing(TrackingEvents.Engage_listen_click);
    await UIManager.instance.waitForClean();
    if (number === session.number) listenedTopic.set({ topicID, title });
  },
};

/** Opens, from any screen, the lessons that learners took on a topic. */
export const useListenRoomModal = () => operations;
