import { State } from '@/core/State';

/** How many messages of the inbox are unread. Whoever counts them writes it here. */
export const unreadNotifications = new State(0);
