import type { RootRoutes } from '@/shell/router';

import { topicOffers } from '../buttons/topicOffers';

type Offering = Pick<RootRoutes['TopicDetailScreen'], 'button' | 'requestParams'>;

/** A topic that is booked, or that is only to be chosen or read about, offers none. */
export const offersLesson = ({ button = [], requestParams = {} }: Partial<Offering>): boolean =>
  Object.keys(requestParams).length > 0 && topicOffers(button, {}).length > 0;
