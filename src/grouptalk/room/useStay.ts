import { useEffect } from 'react';

import { camera, roomEvents, stay } from '../services';

/** The learner is in the room as long as its page stands. */
export const useStay = (): void =>
  useEffect(() => {
    camera.startSubscribeCamera();
    roomEvents.start();
    stay.start();
    return () => {
      stay.stop();
      roomEvents.stop();
      camera.reset();
    };
  }, []);
