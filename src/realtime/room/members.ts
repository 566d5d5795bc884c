import type { RoomRecord } from '@/core/model/roomRecords';

/** Who is in the room, as the service's events tell it. */
export type MemberUpdate = Pick<RoomRecord, 'moderator' | 'members' | 'version'>;

/** Events can overtake each other: an older one changes nothing. */
export const withMembers = (room: RoomRecord, { moderator, members, version }: MemberUpdate): RoomRecord =>
  version >= room.version ? { ...room, moderator, members, version } : room;

/** A fetched record can be older than the last event, and lack its members while the room opens. */
export const withNewestMembers = (room: RoomRecord, known: RoomRecord | undefined): RoomRecord =>
  known?.id === room.id && known.version > room.version
    ? withMembers(room, known)
    : { ...room, members: room.members ?? [] };
