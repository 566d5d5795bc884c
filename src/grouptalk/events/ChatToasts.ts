import { EVENT_EMITTER } from '@/core/events';
import type { ServerChatMessage } from '@/core/model/socialRecords';
import { $toash, shownToast } from '@/core/notices';
import { throttled } from '@/core/throttled';

import type { RoomPage } from '../room/roomPage';

const BETWEEN_TOASTS_MS = 5000;

function show({ sender: { name, avatar }, message }: ServerChatMessage, page: Pick<RoomPage, 'show'>): void {
  if (!name || !message) return;
  $toash.show({
    type: 'notification',
    text1: name,
    text2: message,
    props: { avatar },
    onPress() {
      $toash.hide();
      page.show();
      // The page first brings back the sheets that were open. The chat comes above them: the back key closes it first.
      setTimeout(() => EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM.emit());
    },
  });
}

/** Tells the learner what the others write: of many messages in a row the first one, then now and then the newest. */
export class ChatToasts {
  private newest: ServerChatMessage | undefined;
  private isReading = false;
  private page: Pick<RoomPage, 'show'>;

  constructor(page: Pick<RoomPage, 'show'>) {
    this.page = page;
  }

  /** While the learner reads the chat itself, there are no toasts. */
  setReading(isReading: boolean): void {
    this.isReading = isReading;
    this.clear();
    if (isReading && shownToast.get()?.type === 'notification') $toash.hide();
  }

  add(message: ServerChatMessage): void {
    if (this.isReading) return;
    this.newest = message;
    this.tell();
  }

  /** Drops the message that waits for its toast. */
  clear(): void {
    this.newest = undefined;
  }

  private tell = throttled(() => {
    if (this.newest) show(this.newest, this.page);
    this.newest = undefined;
  }, BETWEEN_TOASTS_MS);
}
