import { ROOM_TYPE } from '@/shell/router';

import { RTopicInfoProvider } from './content/RTopicInfoProvider';
import { RoomHealthMonitor } from './health/RoomHealthMonitor';
import { CameraDisabledModal } from './notices/CameraDisabledModal';
import { RestrictedTalkingModal } from './notices/RestrictedTalkingModal';
import { RoomLifecycleHandler } from './RoomLifecycleHandler';
import { RoomMainView } from './RoomMainView';
import { RoomStickerProvider } from './stickers/RoomStickerProvider';

/** A 1-on-1 lesson. The room itself lives outside the screen, which only shows it. */
export default function RoomScreen() {
  return (
    <RTopicInfoProvider>
      <RoomStickerProvider type={ROOM_TYPE.NORMAL_ROOM}>
        <RoomMainView />
      </RoomStickerProvider>
      <RestrictedTalkingModal />
      <CameraDisabledModal />
      <RoomHealthMonitor />
      <RoomLifecycleHandler />
    </RTopicInfoProvider>
  );
}
