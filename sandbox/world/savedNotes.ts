import { SaveMessageType } from '../../src/core/model/enums.ts';
import type { SavedNote } from '../../src/core/model/records.ts';
import { topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import type { Learner, Lesson } from './learner.ts';
import { DAY_SECONDS } from './spans.ts';
import { CORRECTIONS, OWN_NOTES } from './wordBookTexts.ts';

const FIRST_ID = 41_001;

/** Lines that begin with "- " go on with the text above. */
const read = (texts: string): string[] => texts.trim().split(/\n(?!- )/);

const contentsOf = (texts: string[], id: number): SavedNote['contents'] =>
  texts.map((content, at) => ({ message_id: `kept-${id}-${at}`, content }));

/** The topic, the teacher and their pictures, as far as a lesson has them. */
export const lessonHeader = (topicId?: number, teacherId?: number) => {
  const topic = topicById(topicId ?? 0);
  const teacher = teacherById(teacherId ?? 0);
  return {
    topic_title: topic?.title ?? '',
    topic_image: topic ? `/images/topics/${topic.id}.svg` : '',
    moderator_name: teacher?.name ?? '',
    moderator_avatar: teacher?.avatar ?? '',
  };
};

/** What was kept of a lesson's chat: sentences on its topic, and what the teacher put right. */
function lessonNote({ id, roomId, topicId, moderatorId, leftAt }: Lesson, at: number): SavedNote {
  const corrections = read(CORRECTIONS);
  const from = (at * 3) % corrections.length;
  const answers = topicById(topicId)?.questions.flatMap((question) => question.answers) ?? [];
  const texts = [...answers.slice(0, at % 4), ...corrections.slice(from, from + 1 + (at % 2))];
  return {
    id: FIRST_ID + at,
    type: SaveMessageType.ROOM,
    room_id: roomId,
    ...lessonHeader(topicId, moderatorId),
    updated_at: leftAt - 60,
    contents: contentsOf(texts, id),
  };
}

/** Two of three lessons, and what came to the learner's mind between them; newest first. */
export function savedNotes({ lessons }: Learner, now: number): SavedNote[] {
  const held = lessons.filter(({ moderatorId }, at) => moderatorId !== 0 && at % 3 !== 1);
  const own = read(OWN_NOTES).map((content, at): SavedNote => {
    const id = FIRST_ID + 100 + at;
    const updated_at = now - (at * 4 + 1) * DAY_SECONDS - 2000;
    return { id, type: SaveMessageType.CUSTOM, updated_at, contents: contentsOf([content], id) };
  });
  return [...held.map(lessonNote), ...own].sort((a, b) => b.updated_at - a.updated_at);
}
