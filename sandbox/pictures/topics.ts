import { tagById, topicById, topicsOfTag } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { tagEmblem, topicEmblem } from './emblems.ts';
import { groundOf, scene } from './scene.ts';

const placeOf = (topic: Topic) => Math.max(0, topicsOfTag(topic.hashtagId).indexOf(topic));

/** Topics wear their hashtag's colour or one beside it: a long list of them stays one family, and nobody mixes them up. */
export const topicGround = (topic: Topic) => groundOf(topic.hashtagId, [0, -1, 1][placeOf(topic) % 3]);

export function topicPicture(id: number, width: number, height: number): string | undefined {
  const topic = topicById(id);
  return topic && scene(width, height, { emblem: topicEmblem(id), ground: topicGround(topic), land: placeOf(topic) });
}

/** Words stand on the lower third: the emblem keeps above them, and high up where the words are large. */
export const tagPicture = (id: number, isHeader = false): string | undefined =>
  tagById(id) &&
  scene(1024, 576, {
    emblem: tagEmblem(id),
    ground: groundOf(id),
    land: id,
    at: isHeader ? [0.34, 0.5] : [0.43, 0.54],
  });
