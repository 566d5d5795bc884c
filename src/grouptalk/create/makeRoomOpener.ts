import { api } from '@/core/api';
import type { NewCommunityRoom } from '@/core/api/groupTalk';
import { accepted, isRefusal } from '@/core/http';
import { RoomStatusT } from '@/core/model/communityRoomEnums';
import { createCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';

import { joinRoom } from '../entrance/entrance';
import { type CreatedRoom, RoomOpener } from './RoomOpener';

/** The store tells refusals and failures. */
async function create(room: NewCommunityRoom): Promise<CreatedRoom> {
  const { data, message } = await store.dispatch(createCommunityRoomAction(room)).unwrap();
  return { id: data.id, message };
}

async function hasEnded(id: string): Promise<boolean> {
  try {
    const room = accepted(await api.groupTalk.getDetailRoom(id));
    return !room || room.status === RoomStatusT.CLOSE;
  } catch (error) {
    return isRefusal(error);
  }
}

export const makeRoomOpener = (): RoomOpener => new RoomOpener({ create, join: joinRoom, hasEnded });
