import type { Call } from '../http/call.ts';
import { recordingOf } from '../http/recordings.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { topicById } from '../library/library.ts';
import { slidesOf } from '../library/slides.ts';
import { slideEmblem } from '../pictures/emblems.ts';
import { small } from '../pictures/scene.ts';
import { topicGround } from '../pictures/topics.ts';

/** One page at a time, with its picture. */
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
    ground: topicGround(topic),
  };
}

/** Whoever has no valid token gets nothing. */
export const slideRoutes: Routes = { 'GET /v1.2/slides/:topic/:page': slide };

/** A group room shows its slides to everybody, as long as it talks about them. */
export const groupSlideRoutes: Routes = {
  'GET /v1.2/community-rooms/:room/slides/:topic/:page': (call) => {
    const room = call.world.communityRooms.get(call.params.room ?? '');
    if (room.topic_id !== call.id('topic')) throw notFound('This room talks about something else now.');
    return slide(call);
  },
};
