import type { Call } from '../http/call.ts';
import { recordingOf } from '../http/recordings.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { topicById } from '../library/library.ts';
import { slidesOf } from '../library/slides.ts';
import { slideEmblem } from '../pictures/emblems.ts';
import { groundOf, small } from '../pictures/scene.ts';

/** One page at a time, with its picture: whoever has no valid token gets neither. */
function slide(call: Call) {
  const topic = topicById(call.id('topic'));
  const slides = topic ? slidesOf(topic) : [];
  const page = slides[call.id('page')];
  if (!topic || !page) throw notFound('This slide does not exist.');
  const { label, title, sound, text, quotes, speaks } = page;
  return {
    topic: topic.title,
    count: slides.length,
    label,
    title,
    sound,
    text,
    quotes,
    audio: speaks ? recordingOf(title) : undefined,
    picture: small(slideEmblem(topic.id, page)),
    ground: groundOf(topic.hashtagId),
  };
}

export const slideRoutes: Routes = { 'GET /v1.2/slides/:topic/:page': slide };
