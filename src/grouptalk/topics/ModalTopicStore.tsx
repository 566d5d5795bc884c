import type { Ref } from 'react';

export interface TopicStoreRef {
  open: (wanted: { topicClassType: number; level: number }) => void;
  close: () => void;
}

/** Topics for a group room, by hashtag. */
export function ModalTopicStore(_: { ref?: Ref<TopicStoreRef> }) {
  return null;
}
