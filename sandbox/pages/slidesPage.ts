/**
 * Slides come from the other loopback name, so that the app meets them as a foreign page. Those of a group room open
 * without a learner's token.
 */
export function slidesPage(origin: string, topicId: number, roomId?: string): string {
  const url = new URL(`/pages/slides/?topic=${topicId}`, origin);
  if (roomId) url.searchParams.set('room', roomId);
  url.hostname = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return url.href;
}
