import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';

import { camera, voice } from '../services';

/** What the voice channel knows of a member. Whoever isn't in it counts as muted. */
export function useChannelMember(userId: number) {
  const isMe = useAppSelector(({ USER }) => USER.current?.id === userId);
  const isOwnMuted = useStateOf(voice.isMuted);
  const isIn = useStateOf(camera.userIds).includes(userId);
  const isMuted = useStateOf(camera.userIdsMuted).includes(userId);
  const uid = isMe ? 0 : userId;
  return {
    isMe,
    uid,
    isSeen: useStateOf(camera.userIdsEnabledCamera).includes(uid),
    isMuted: isMe ? isOwnMuted : !isIn || isMuted,
  };
}
