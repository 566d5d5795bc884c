import { localNotifications } from '@/platform/localNotifications';
import { permissions } from '@/platform/permissions';

const ASKS_TO_TRACK_AFTER_MS = 3000;

const ignore = () => undefined;

/** What only phones have: a number on the icon, and a question about tracking. */
export function preparePhone(): void {
  localNotifications?.clearBadge().catch(ignore);
  setTimeout(() => permissions.askTracking().catch(ignore), ASKS_TO_TRACK_AFTER_MS);
}
