import { useRoomCamera } from '@/realtime';

/** Somebody in the room is to be seen. */
export const useEnabledCamera = (): boolean => useRoomCamera().userIdsEnabledCamera.length > 0;
