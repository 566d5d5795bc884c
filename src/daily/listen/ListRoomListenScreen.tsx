import type { Id } from '@/core/model/Id';

export interface ListRoomListenScreenProps {
  topicId: Id;
  topicName: string;
  /** Closes the sheet that holds the list. */
  onClose: () => void;
}

/** Under construction. */
export function ListRoomListenScreen(_props: ListRoomListenScreenProps) {
  return null;
}
