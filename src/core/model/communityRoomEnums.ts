/** Codes of the community rooms. This file imports nothing, so the local service can load it too. */

type Values<T> = T[keyof T];

export const FilterTypeT = { ALL: 0, BY_ME: 1 } as const;
export type FilterTypeT = Values<typeof FilterTypeT>;

export const RoleMemberT = { OWNER: 1, ADMIN: 2, USER: 3 } as const;
export type RoleMemberT = Values<typeof RoleMemberT>;

export const RoomStatusT = { PENDING: 0, RUNNING: 1, CLOSE: 2 } as const;
export type RoomStatusT = Values<typeof RoomStatusT>;

/** A private room is entered with a password. */
export const TypeCommunityRoomT = { PUBLIC: 1, PRIVATE: 2 } as const;
export type TypeCommunityRoomT = Values<typeof TypeCommunityRoomT>;

/** Where the learner is now; a normal room is one with a teacher. */
export const CurrentStatusTypeT = { NOT_IN_ROOM: 0, NORMAL_ROOM: 1, COMMUNITY_ROOM: 2 } as const;
export type CurrentStatusTypeT = Values<typeof CurrentStatusTypeT>;

export const FeedbackType = { RATE_STAR: 1, RATE_TEXT: 2 } as const;
export type FeedbackType = Values<typeof FeedbackType>;
