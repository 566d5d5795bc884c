import { topicById } from '../library/library.ts';
import { layout, notice, safe } from './layout.ts';

const PAGES = 4;

/** Slides come from the other loopback name, so that the app meets them as a foreign page. */
export function slidesPage(origin: string, topicId: number): string {
  const url = new URL(`/pages/slides?topic=${topicId}`, origin);
  url.hostname = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return url.href;
}

export function slides(query: URLSearchParams): string {
  const topic = topicById(Number(query.get('topic')));
  if (!topic) return notice('Slides', 'These slides do not exist.');
  const pages = Array.from(
    { length: PAGES },
    (_, page) =>
      `<img class="wide card" style="padding:0" src="/images/slides/${topic.id}-${page}.svg" alt="Slide ${page + 1}">`,
  );
  return layout(topic.title, `<h1>${safe(topic.title)}</h1>${pages.join('')}`);
}
