import { api } from '@/core/api';
import { store } from '@/core/store/store';
import { $groupMedia } from '@/platform/groupMedia';
import { permissions } from '@/platform/permissions';
import { RoomCamera } from '@/realtime/media/RoomCamera';
import { channel } from '@/realtime/services';
import { track } from '@/shell/tracking';

import { noteLostRoom } from './entrance/entrance';
import { RoomEvents } from './events/RoomEvents';
import { alertRefusedDevices } from './media/alertRefusedDevices';
import { LiveKitService } from './media/LiveKitService';
import { GroupStay } from './room/GroupStay';
import { roomPage } from './room/roomPage';

/** The one instance of each of group talk's services, with its neighbours. They run while the room's page is open. */

export const voice = new LiveKitService({
  media: $groupMedia,
  permissions,
  track,
  onRefused: () => void alertRefusedDevices(),
});

/** Who is to be seen in the room, and who is not to be heard. */
export const camera = new RoomCamera($groupMedia);

export const roomEvents = new RoomEvents({ channel, store, voice, page: roomPage, track });

export const stay = new GroupStay({
  channel,
  store,
  voice,
  page: roomPage,
  fetchRoom: api.groupTalk.getCurrentCommunityRoom,
  noteLostRoom,
});
