import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { topicSchedule } from '@/realtime';

import { Home } from './Home';

/** The learner's own. `useHomeLoads` keeps it up to date while the home is open. */
export const home = new Home({ ...api.roadmap, ...api.topics, ...api.common }, topicSchedule.sync);
session.onEnd(home.clear);

export const useHome = () => useStateOf(home.state);
