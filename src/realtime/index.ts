export { IncomingCallHost } from './calls/IncomingCallHost';
export { useAgora, useRoomCamera } from './media/useAgora';
export { MQTTTopic } from './mqtt/types';
export { useMQTT } from './mqtt/useMQTT';
export { usePermissionsGuard } from './permissions/usePermissionsGuard';
export { usePushNotification } from './push/usePushNotification';
export type { RoomState, UseRoom } from './room/types';
export { useRoom } from './room/useRoom';
export { startRealtime } from './services';
