/*
 * Holds the pages of the web site as ready strings, keyed by their full path. They are built when
 * the module loads, from texts here, the gifted courses and the group talk rules, and do not
 * depend on who asks. The page sender looks here after its own table of live pages, and a path
 * that is in neither gets a "not found" notice.
 */
import { GIFTED_COURSES } from '../library/giftedCourses.ts';
import { GROUP_TALK_RULES } from './groupTalkRules.ts';
import { layout, safe } from './layout.ts';

type Part = [title: string, text: string];

/**
 * Titles and texts are escaped here, so callers hand them over plain; markup in them would show as
 * text.
 */
const parts = (texts: Part[]) => texts.map(([title, text]) => `<h2>${safe(title)}</h2><p>${safe(text)}</p>`).join('');

/**
 * The title is used twice: escaped here for the heading, and passed on plain for the frame to
 * escape.
 */
const document = (title: string, about: string, texts: Part[]) =>
  layout(title, `<h1>${safe(title)}</h1><p>${safe(about)}</p><div class="card">${parts(texts)}</div>`);

/**
 * The body is written as HTML and reaches the frame unescaped, so a "&" or "<" in its words has to
 * be written as an entity. The same string is served under two paths.
 */
const about = layout(
  'About Tavo',
  `<h1>Speak from the first minute</h1>
<p>Tavo brings learners and live teachers together for short talks in English: one topic, twenty-five minutes, every day.</p>
<img class="wide" src="/images/banners/1.svg" alt=""><h2>How it works</h2>
<p>Choose a topic and a teacher who is there now, or book a time. Afterwards you repeat the words and listen to yourself.</p>`,
);

/**
 * Texts link to this page and to the privacy policy without "/pages" too; the sender puts that in
 * front of any path that begins with "/vi/legal/".
 */
const agreement = document('Terms of use', 'What we promise you, and what we ask of you. It fits on one page.', [
  ['Your account', 'It is yours alone. Keep your password to yourself, and tell us when somebody else has used it.'],
  ['Your lessons', 'A session is one talk with a teacher. Cancel half an hour before it begins, and it is given back.'],
  ['Payments', 'A course is yours once it is paid, for as many months as its name says.'],
  ['Being kind', 'Speak to teachers and learners as you want to be spoken to. Whoever does not may lose the account.'],
  ['Saying goodbye', 'You can delete your account in the settings at any time. Sessions that are left go with it.'],
]);

const privacy = document('Privacy policy', 'We know little about you, and we tell nobody.', [
  ['What we keep', 'Your name, how we reach you, your lessons and what you wrote to teachers and friends.'],
  ['What it is for', 'To find you the right teacher and topic, and to show you how far you have come.'],
  ['Recordings', 'Your lessons are recorded for you. In the settings you decide whether other learners may listen.'],
  ['Who sees it', 'Your teachers see your name, your level and your notes for them. We sell nothing to anybody.'],
  ['Your rights', 'Ask us for all that we keep, or have it deleted. The support team answers every day.'],
]);

/**
 * Written as HTML like the page about the service, since its cards do not fit the title and text
 * pairs of `document`.
 */
const fanpage = layout(
  'Tavo community',
  `<h1>Tavo community</h1><p>Learners, teachers and a word for every day.</p>
<img class="wide" src="/images/banners/2.svg" alt="">
<div class="card"><b>Word of the day: considerate</b><p>"You turned the music off. How considerate of you!" Now you.</p></div>
<div class="card"><b>Saturday, 8 p.m.</b><p>Group talk about coffee and tea. Bring your cup and an opinion.</p></div>`,
);

/**
 * A course's key becomes the last part of its path as it stands, without encoding, and the lookup
 * compares whole paths.
 */
const gifted = Object.entries(GIFTED_COURSES).map(([key, course]) => {
  // Chapters are numbered by their place, from 1: the first one, at index 0, gets "1. " before its
  // title. Changing their order changes the numbers.
  const chapters = course.chapters.map(([title, text], at): Part => [`${at + 1}. ${title}`, text]);
  return [`/pages/gifted/${key}`, document(course.name, course.about, chapters)];
});

/** The pages of the product's web site, which lies below "/pages". */
export const SITE_PAGES: Partial<Record<string, string>> = {
  '/pages': about,
  '/pages/about': about,
  '/pages/fanpage': fanpage,
  '/pages/vi/legal/user_agreement': agreement,
  '/pages/vi/legal/privacy_policy': privacy,
  ...Object.fromEntries(gifted),
  ...GROUP_TALK_RULES,
};
