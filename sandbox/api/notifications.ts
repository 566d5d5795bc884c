/*
 * Serves a learner's notifications and popups and the banners of the app. Notifications stay in
 * the list and are marked, whereas popups vanish once read. How many are new is kept apart from
 * which ones were opened.
 */
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { picture, sized } from '../views/topicViews.ts';

const BANNERS = [
  { id: 1, key: 'Courses', position: 'premium', url: 'tavo://study', delay: 0 },
  { id: 2, key: 'Group talk', position: 'premium', url: 'tavo://community-rooms', delay: 0 },
  { id: 3, key: 'Friends', position: 'premium', url: 'tavo://profile/referral_code', delay: 0 },
  { id: 4, key: 'Link Fanpage', position: 'account', url: '/pages/fanpage', delay: 0 },
];

/** The words of a banner are part of its picture. */
const banners = ({ language }: Call) =>
  BANNERS.map((banner) => {
    // Banner 2 in the language "en" gets the name "2-en", so each language needs a picture of its
    // own.
    const name = `${banner.id}-${language}`;
    return {
      ...banner,
      image: { url: picture('banners', name), width: 1200, height: 600 },
      thumb: sized('banners', name),
    };
  });

function read(call: Call) {
  const notification = call.me.notifications.find(({ id }) => id === call.id());
  if (!notification) throw notFound('This notification does not exist any more.');
  // Only the first reading sets the time; opening it again changes nothing.
  notification.read_at ??= Date.now();
}

export const notificationRoutes: Routes = {
  'GET /v1.1/user/notifications': (call) => paged(call, call.me.notifications, 10, ({ id }) => id),
  'GET /v1.1/user/notifications/stats': ({ me }) => ({
    unread_count: Math.max(0, me.notifications.length - me.seenNotifications),
    unread_popup_count: me.popups.length,
  }),
  'POST /v1.1/user/notifications/stats/reset': ({ me }) => {
    // What was seen is kept as a number: with 7 notifications and 5 seen, 2 are new, and now none.
    // The read_at times stay untouched.
    me.seenNotifications = me.notifications.length;
  },
  'POST /v1.1/user/notifications/:id/read': read,
  'GET /v1.1/user/popups': ({ me }) => me.popups,
  'POST /v1.1/user/popups/:id/read': (call) => {
    // A popup that is already gone is no error.
    call.me.popups = call.me.popups.filter(({ id }) => id !== call.id());
  },
  'POST /v1.2/users/read-level-update': () => ({}),
  'GET /v1.2/banners': banners,
};
