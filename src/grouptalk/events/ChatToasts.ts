import { EVENT_EMITTER } from '@/core/events';
import type { ServerChatMessage } from '@/core/model/socialRecords';
import { $toash } from '@/core/notices';
import { throttled } from '@/core/throttled';

import type { RoomPage } from '../room/roomPage';

const BETWEEN_TOASTS = 5000;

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
      // Of the sheets that come back with the page, it is then the last one: the back key closes it first.
      setTimeout(() => EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM.emit());
    },
  });
}

/** What the others write: of many messages in a row the first one, and then the last. */
export class ChatToasts {
  private last: ServerChatMessage | undefined;
  private isWatched = false;
  private page: Pick<RoomPage, 'show'>;

  constructor(page: Pick<RoomPage, 'show'>) {
    this.page = page;
  }

  /** The chat is on the screen, or no longer: nothing is news to somebody who reads it. */
  watch(isWatched: boolean): void {
    this.isWatched = isWatched;
    this.clear();
  }

  add(message: ServerChatMessage): void {
    if (this.isWatched) return;
    this.last = message;
    this.tell();
  }

  /** Nothing more is told of what has come so far. */
  clear(): void {
    this.last = undefined;
  }

  private tell = throttled(() => {
    if (this.last) show(this.last, this.page);
    this.last = undefined;
  }, BETWEEN_TOASTS);
}
