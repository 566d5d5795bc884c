import { useEffect, useState } from 'react';

import type { RoomMember } from '@/core/model/roomRecords';
import { useStateOf } from '@/core/State';
import { $agora } from '@/platform/media';
import { permissions } from '@/platform/permissions';
import { useAgora, useRoom } from '@/realtime';
import { permissionGuard } from '@/realtime/services';
import { openModals } from '@/ui/overlay/openModals';

import { OwnCamera } from './OwnCamera';

const makeCamera = () =>
  new OwnCamera({
    engine: $agora,
    isRefused: async () => (await permissions.readCamera()) === 'denied',
    checkPermission: permissionGuard.checkCameraPermission,
  });

/** The learner's camera, for as long as the tile stands. */
export function useOwnCamera(me: RoomMember | undefined) {
  const [camera] = useState(makeCamera);
  const hasTeacher = useRoom().room?.moderator !== undefined;
  const isAllowed = useAgora().isJoined && me?.allow_camera === true;
  const isInFront = useStateOf(openModals).length === 0;
  useEffect(() => camera.follow({ hasTeacher, isAllowed, isInFront }), [camera, hasTeacher, isAllowed, isInFront]);
  useEffect(() => () => camera.turnOff(), [camera]);
  return { camera, state: useStateOf(camera.state), isAllowed };
}
