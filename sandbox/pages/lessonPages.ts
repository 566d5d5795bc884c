/*
 * Renders what a learner sees after a lesson: the talk written down, or the rating a teacher gave.
 * In both cases a ticket from the query leads to a record's id, all learners are searched for that
 * record, and its teacher is looked up. If any link of this chain is absent, a short notice comes
 * back instead of a page.
 */
import { topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { levelName } from '../world/levels.ts';
import type { World } from '../world/world.ts';
import { layout, notice, safe } from './layout.ts';

const learnersOf = (world: World) => [...world.accounts.learners.values()];
const head = (picture: string, name: string, text: string) =>
  `<div class="row" style="justify-content:flex-start"><img src="${safe(picture)}" alt=""><div><b>${safe(name)}</b><br>${safe(text)}</div></div>`;

/** No sound is kept of practice lessons: the page tells the talk as it was written down. */
export function replay(world: World, query: URLSearchParams): string {
  const id = world.tickets.recordOf(query.get('ticket') ?? '');
  const lesson = learnersOf(world)
    .flatMap(({ lessons }) => lessons)
    .find((item) => item.id === id);
  // Each lookup passes an absent lesson on as undefined, so the single check below covers a
  // lesson, topic or teacher that was not found.
  const topic = lesson && topicById(lesson.topicId);
  const teacher = lesson && teacherById(lesson.moderatorId);
  if (!topic || !teacher) return notice('Lesson', 'This lesson cannot be heard any more.');
  // A question is paired with the first of its answers. The default keeps a question without
  // answers from printing "undefined"; its second bubble stays empty.
  const talk = topic.questions.map(
    ({ text, answers: [answer = ''] }) => `<p class="said">${safe(text)}</p><p class="said mine">${safe(answer)}</p>`,
  );
  // `joinedAt` counts seconds while Date takes milliseconds, hence the factor of 1000 below.
  return layout(
    topic.title,
    `<img class="wide" src="/images/topics/${topic.id}.svg" alt="">
<h1 style="margin-top:16px">${safe(topic.title)}</h1>
${head(teacher.avatar, teacher.name, new Date(lesson.joinedAt * 1000).toLocaleDateString('en-GB', { dateStyle: 'long' }))}
<h2>What you talked about</h2>
<p>There is no recording of this practice lesson, but here is what was said.</p>${talk.join('')}`,
  );
}

const CRITERIA = ['Pronunciation', 'Vocabulary', 'Grammar', 'Fluency', 'Listening'];
/** Nobody is equally good at everything; together they give the score. */
const OFFSETS = [0.5, 0, -0.5, 0, 0];

export function rating(world: World, query: URLSearchParams): string {
  const id = world.tickets.recordOf(query.get('ticket') ?? '');
  const found = learnersOf(world)
    .flatMap(({ ratings }) => ratings)
    .find((item) => item.id === id);
  const teacher = found && teacherById(found.moderatorId);
  if (!teacher) return notice('Your level', 'This rating does not exist any more.');
  const rows = CRITERIA.map((name, at) => {
    // Offsets go by position in CRITERIA. A score of 3 gives 3.5, 3, 2.5, 3 and 3, whose mean is 3
    // again. The limits keep 5 from becoming 5.5, so a bar, at 20% a point, stays between 20% and
    // 100%.
    const score = Math.min(5, Math.max(1, found.score + (OFFSETS[at] ?? 0)));
    return `<div class="row"><span style="width:120px">${name}</span><span class="bar"><i style="width:${score * 20}%"></i></span><b style="width:28px;text-align:end">${score}</b></div>`;
  });
  return layout(
    'Your level',
    `<h1>${safe(levelName(found.level))}</h1>
${head(teacher.avatar, teacher.name, `gave you ${found.score} out of 5`)}<div class="card">${rows.join('')}</div>`,
  );
}
