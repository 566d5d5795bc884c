import { useStateOf } from '@/core/State';
import { camera, media } from '@/realtime/services';

/** Whether somebody's microphone is closed; 0 is the learner. */
export function useIsMuted(uid: number): boolean {
  const isOwnMuted = useStateOf(media.isMuted);
  const others = useStateOf(camera.userIdsMuted);
  return uid === 0 ? isOwnMuted : others.includes(uid);
}
