const OTHER_NAME: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };

/**
 * Slides come from the other loopback name, so that the app meets them as a foreign page; a phone in the network knows
 * one address only. Those of a group room open without a learner's token.
 */
export function slidesPage(origin: string, topicId: number, roomId?: string): string {
  const url = new URL(`/pages/slides/?topic=${topicId}`, origin);
  if (roomId) url.searchParams.set('room', roomId);
  url.hostname = OTHER_NAME[url.hostname] ?? url.hostname;
  return url.href;
}
