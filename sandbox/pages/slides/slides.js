import { onToken, tell } from './app.js';
import { offer } from './listen.js';

const WAITS_FOR_MS = 10_000;
const byId = (id) => document.getElementById(id);

const query = new URLSearchParams(location.search);
const topic = encodeURIComponent(query.get('topic'));
/** A group's slides are there for everybody who knows their room: they need no token. */
const room = query.get('room');
const slides = room ? `/v1.2/community-rooms/${encodeURIComponent(room)}/slides/${topic}` : `/v1.2/slides/${topic}`;
const seen = new Map();
let token = query.get('api_token') ?? '';
/** "asked" until the app has handed over another one, which is "new" until it has opened something. */
let tokenIs = 'known';
let page = 0;
let count = 1;
let patience;

const isWaiting = () => byId('slide').hidden;

function note(title, text, canRetry) {
  byId('slide').hidden = true;
  byId('notice').hidden = false;
  byId('notice-title').textContent = title;
  byId('notice-text').textContent = text;
  byId('again').hidden = !canRetry;
}

function fail() {
  tokenIs = 'known';
  note('Your slides could not be opened', 'Your lesson goes on all the same.', true);
}

/** The service opens nothing for this token: the app gets another one. */
function refuse() {
  if (tokenIs === 'new') return fail();
  note('One moment, please', 'We are opening your slides again.', false);
  if (tokenIs === 'asked') return;
  tokenIs = 'asked';
  tell('refresh-token');
  patience = setTimeout(() => {
    tokenIs = 'known';
    // The learner may have gone back to a slide that is here.
    if (isWaiting()) fail();
  }, WAITS_FOR_MS);
}

async function load(number) {
  const headers = { authorization: `Bearer ${token}` };
  const reply = await fetch(`${slides}/${number}`, { headers, signal: AbortSignal.timeout(WAITS_FOR_MS) });
  if (!reply.ok) return reply.status;
  seen.set(number, (await reply.json()).data);
  tokenIs = 'known';
  return reply.status;
}

/** Where the learner is, also while the slide is still on its way. */
function mark() {
  byId('back').disabled = page === 0;
  byId('next').disabled = page === count - 1;
  byId('dots').setAttribute('aria-label', `Slide ${page + 1} of ${count}`);
  const dot = (_, at) => Object.assign(document.createElement('i'), { className: at === page ? 'here' : '' });
  byId('dots').replaceChildren(...Array.from({ length: count }, dot));
}

function show({ topic, picture, ground: [light, deep], audio, quotes, ...texts }) {
  document.title = topic;
  for (const name of ['label', 'title', 'sound', 'text']) {
    byId(name).textContent = texts[name] ?? '';
    byId(name).hidden = !texts[name];
  }
  const quote = (textContent) => Object.assign(document.createElement('blockquote'), { textContent });
  byId('quotes').replaceChildren(...quotes.map(quote));
  byId('picture').src = `data:image/svg+xml,${encodeURIComponent(picture)}`;
  document.body.style.setProperty('--light', light);
  document.body.style.setProperty('--deep', deep);
  // Slides that only greet leave more room to their picture.
  byId('slide').classList.toggle('quiet', !audio);
  offer(audio);
  byId('notice').hidden = true;
  byId('slide').hidden = byId('pages').hidden = false;
  byId('slide').scrollTop = 0;
}

async function open(number) {
  page = number;
  mark();
  byId('slide').setAttribute('aria-busy', true);
  const status = seen.has(number) ? 200 : await load(number).catch(() => 0);
  if (page !== number) return;
  byId('slide').setAttribute('aria-busy', false);
  const slide = seen.get(number);
  if (status === 401) return refuse();
  if (!slide) return fail();
  count = slide.count;
  mark();
  show(slide);
}

onToken((fresh) => {
  clearTimeout(patience);
  token = fresh;
  tokenIs = isWaiting() ? 'new' : 'known';
  if (isWaiting()) void open(page);
});
window.addEventListener('online', () => isWaiting() && open(page));
byId('back').onclick = () => open(page - 1);
byId('next').onclick = () => open(page + 1);
byId('again').onclick = () => open(page);
void open(0);
