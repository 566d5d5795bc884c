import { COURSE_LEVELS, TAGS, TEST_TOPIC_ID, topicById, topicsOfTag } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { STICKERS } from '../world/configuration.ts';
import { levelName } from '../world/levels.ts';

const line = ({ id, title }: Topic) => ({ id, title });
const test = topicById(TEST_TOPIC_ID);

/** What a teacher can choose from, in every lesson. */
export const CHOICES = {
  topics: [
    { name: 'Placement test', topics: test ? [line(test)] : [] },
    ...TAGS.map(({ id, name }) => ({ name, topics: topicsOfTag(id).map(line) })),
  ],
  stickers: STICKERS,
  levels: COURSE_LEVELS.map((id) => ({ id, name: levelName(id) })),
};
