import { type HttpReply, v1, v2 } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $notifier, $toash } from '@/core/notices';
import { session } from '@/core/session/session';
import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { $router } from '@/shell/router';

/** Long enough for the refused request's own message to be read. */
const SIGNS_OUT_AFTER_MS = 1000;

const SHOWN_CODES = new Set<number>([
  ERROR_CODE.COMMUNITY_ROOM_USER_CAN_NOT_JOIN_CAUSE_KICKING,
  ERROR_CODE.COMMUNITY_ROOM_INVALID_TIME_SCHEDULE,
  ERROR_CODE.TOPIC_NOT_FOUND,
  ERROR_CODE.COMMUNITY_ROOM_INVALID_PASSWORD,
  ERROR_CODE.AUTH_SIGN_IN_USER_BUSY,
]);

/** Whoever finds the welcome screen unasked has to read more than a banner, and may look up late. */
const REASON_SHOWS_FOR_MS = 8000;

/** The session is over, unless somebody has signed in anew since that token was refused. */
function signOutLater(refusedToken: string, reason?: string): void {
  setTimeout(() => {
    if (!session.holds(refusedToken)) return;
    store.dispatch(UserActions.logout());
    if (reason) $notifier.error(reason, '', REASON_SHOWS_FOR_MS);
  }, SIGNS_OUT_AFTER_MS);
}

/** Some refusals are shown whoever asked; the caller still gets them. */
function showRefusal({ status, body: { message, error_code: code = 0 } }: HttpReply): void {
  if (status !== 400 || !message) return;
  const isBusyElsewhere = code === ERROR_CODE.ROOM_USER_BUSY && $router.current()?.name !== 'RoomTalkScreen';
  if (SHOWN_CODES.has(code) || isBusyElsewhere) $toash.show({ type: 'error', text1: message });
}

/** Ties the clients of the service to the signed-in learner. */
export function bindApi(): void {
  for (const client of [v1, v2]) {
    client.getIsAuthorized = () => selectIsAuthorized(store.getState());
    client.refreshTokenCallback = signOutLater;
    client.onRefusal = showRefusal;
  }
}
