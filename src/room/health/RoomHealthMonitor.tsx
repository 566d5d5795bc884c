/** Under construction: reports how the room is doing, and repairs it. */
export const RoomHealthMonitor = (): null => null;
