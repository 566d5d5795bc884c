/** Slides come from the other loopback name, so that the app meets them as a foreign page. */
export function slidesPage(origin: string, topicId: number): string {
  const url = new URL(`/pages/slides/?topic=${topicId}`, origin);
  url.hostname = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return url.href;
}
