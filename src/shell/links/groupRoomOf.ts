const ROOMS = /community-rooms(?:\/+([^/?#]+))?/;

/** The group room that a link of any scheme names: "" is the lobby, and any other link names none. */
export function groupRoomOf(link: string): string | undefined {
  // No URL parser: some take the host of "tavo://community-rooms" for a path.
  const found = ROOMS.exec(link);
  return found ? (found[1] ?? '') : undefined;
}
