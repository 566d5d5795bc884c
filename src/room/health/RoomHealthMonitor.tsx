import { useEffect } from 'react';

import { camera, channel, media, room } from '@/realtime/services';
import { TavoTrackingEventName, track } from '@/shell/tracking';

import { RoomHealth } from './RoomHealth';

const health = new RoomHealth({
  room,
  media,
  cameras: camera.userIdsEnabledCamera,
  isConnected: () => channel.getIsConnected(),
  tell: (record) => track(TavoTrackingEventName.ROOM_START_INFO, record),
});

/** Watches over the lesson for as long as the room is on screen. */
export function RoomHealthMonitor(): null {
  useEffect(() => health.start(), []);
  return null;
}
