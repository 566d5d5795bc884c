import { useEffect, useState } from 'react';

import { useTopicSchedule } from '@/realtime';

/** For a booked lesson that is cancelled while it is looked at: elsewhere, or here, and only the answer got lost. */
export function useOnceGone(id: number, onGone: () => void): void {
  const isBooked = useTopicSchedule().some(({ schedule_id }) => schedule_id === id);
  const [wasBooked] = useState(isBooked);
  const isGone = wasBooked && !isBooked;
  useEffect(() => {
    if (isGone) onGone();
  }, [isGone, onGone]);
}
