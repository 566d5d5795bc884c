import { LessonView } from './lessonView.js';

const byId = (id) => document.getElementById(id);

/** The service knows this page by its id, also after it was loaded anew. */
const page = (sessionStorage.page ??= crypto.randomUUID());
const lessonView = new LessonView(act);
let lesson;

function note(text) {
  byId('note').textContent = text;
  byId('note').hidden = !text;
}

/** Does something as the teacher; a refusal is shown. */
async function act(name, fields = {}) {
  const body = JSON.stringify({ do: name, page, room: lesson?.room, ...fields });
  const headers = { 'content-type': 'application/json' };
  try {
    const reply = await fetch('/sandbox/teacher', { method: 'POST', headers, body });
    note(reply.ok ? '' : (await reply.json()).error);
    return reply.ok;
  } catch {
    note('The service does not answer. Please try again.');
    return false;
  }
}

function rowOf({ room, learner, teacher, title, level, image }) {
  const row = byId('row').content.cloneNode(true);
  row.querySelector('.picture').src = image;
  row.querySelector('.face').src = learner.avatar;
  row.querySelector('.name').textContent = learner.name;
  row.querySelector('.title').textContent = title;
  row.querySelector('.more').textContent = `${level} · asks for ${teacher.name}`;
  const accept = row.querySelector('button');
  accept.setAttribute('aria-label', `Accept ${learner.name}`);
  accept.onclick = () => {
    accept.disabled = true;
    void act('take', { room }).then((taken) => (accept.disabled = taken));
  };
  return row;
}

function show(state) {
  if (lesson && !state.lesson) note(`Your lesson with ${lesson.learner.name} is over.`);
  lesson = state.lesson;
  byId('hall').hidden = lesson !== undefined;
  byId('lesson').hidden = lesson === undefined;
  byId('waiting').replaceChildren(...state.waiting.map(rowOf));
  byId('nobody').hidden = state.waiting.length > 0;
  lessonView.show(lesson);
}

const events = new EventSource(`/teacher/events?page=${page}`);
const hear = (event, use) => events.addEventListener(event, ({ data }) => use(JSON.parse(data)));
hear('choices', (choices) => lessonView.offer(choices));
hear('state', show);
hear('sticker', (sticker) => lessonView.stick(sticker));
events.onopen = () => (byId('line').textContent = 'Online');
events.onerror = () => (byId('line').textContent = 'Connecting…');
