/*
 * Works out the user's own rights anew from the room's members whenever a component using it
 * renders.
 */
import { useUserInfo } from '@/core/store/accessors';
import { useRoom } from '@/realtime';

import { ownRights } from './ownRights';

export const useOwnRights = () => ownRights(useRoom().room?.members, useUserInfo()?.id);
