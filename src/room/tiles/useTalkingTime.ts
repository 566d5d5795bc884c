import { useEffect } from 'react';

import { $agora } from '@/platform/media';
import { track } from '@/shell/tracking';

import { isLoud } from './talking';
import { UserTalkingTimeTracking } from './UserTalkingTimeTracking';

/** Tells the service how long the learner talks in this room. */
export function useTalkingTime(roomId = ''): void {
  useEffect(() => {
    const tracking = new UserTalkingTimeTracking(track);
    tracking.room_id = roomId;
    const stop = $agora.on('onAudioVolumeIndication', ({ speakers }) => {
      if (speakers.some(({ uid, volume }) => uid === 0 && isLoud(volume))) tracking.increment();
    });
    return () => {
      stop();
      tracking.destroy();
    };
  }, [roomId]);
}
