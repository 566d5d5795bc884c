import { api } from '@/core/api';
import { accepted } from '@/core/http';
import { $toash, shownToast } from '@/core/notices';
import { leaveRoom } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { $router } from '@/shell/router';

/** Takes the learner out of the group room that they are in. Tells whether there was one. */
export async function leaveGroupRoom(): Promise<boolean> {
  const current = accepted(await api.groupTalk.getCurrentCommunityRoom());
  if (!current) return false;
  // Its page goes first: a room that ends under it counts as lost.
  $router.closeWith('RoomTalkScreen');
  await leaveRoom({ community_room_id: current.room.id, end_room: false });
  store.dispatch(GroupTalkAction.resetGroupTalk());
  // The refusal may have asked the learner to leave it first.
  if (shownToast.get()?.type === 'error') $toash.hide();
  return true;
}
