import { topicSchedule } from '@/booking';
import { api } from '@/core/api';
import { $alert } from '@/core/notices';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';

import { Home } from './Home';

/** The learner's own. `useHomeLoads` keeps it up to date while the home is open. */
export const home = new Home(
  { ...api.roadmap, ...api.topics, ...api.common },
  { syncBookings: topicSchedule.sync, tellFailure: (message) => $alert.show('Error', message) },
);
session.onEnd(home.clear);

export const useHome = () => useStateOf(home.state);
