const KEY = 'COMMUNITY_ROOM_CREATE_RECOMMEND_LEVEL';

/** The ids of the levels for which a room can be created. The country that came last with such a list decides. */
export const getCommunityRoomLevelCreateRoom = (
  items: Record<string, Record<string, string | undefined> | undefined>,
): string[] => {
  const lists = Object.values(items).flatMap((configuration) => configuration?.[KEY] ?? []);
  return (lists.at(-1) ?? '').split(',');
};
