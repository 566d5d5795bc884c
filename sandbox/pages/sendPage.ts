import type { ServerResponse } from 'node:http';

import type { World } from '../world/world.ts';
import { collabDemo } from './collabPage.ts';
import { layout, notice } from './layout.ts';
import { rating, replay } from './lessonPages.ts';
import { pay, payment } from './paymentPages.ts';
import { social } from './socialPage.ts';
import { video } from './videoPage.ts';

const about = layout(
  'About Tavo',
  `<h1>Speak from the first minute</h1>
<p>Tavo brings learners and live teachers together for short talks in English: one topic, twenty-five minutes, every day.</p>
<img class="wide" src="/images/banners/1.svg" alt=""><h2>How it works</h2>
<p>Choose a topic and a teacher who is there now, or book a time. Afterwards you repeat the words and listen to yourself.</p>`,
);

const giftedCourse = layout(
  'English for job interviews',
  `<h1>English for job interviews</h1>
<p>Three short chapters, a gift from us.</p>
<div class="card"><b>1. Tell them who you are</b><p>Name, work, one thing that you are proud of. Two minutes are enough.</p></div>
<div class="card"><b>2. Give an example</b><p>What happened, what you did, how it ended.</p></div>
<div class="card"><b>3. Ask a question</b><p>"What does a good first month look like?" is a good one.</p></div>`,
);

const PAGES: Partial<Record<string, (world: World, query: URLSearchParams) => string>> = {
  '/pages/about': () => about,
  '/pages/gifted-course': () => giftedCourse,
  '/pages/collab/demo': (_world, query) => collabDemo(query),
  '/pages/replay': replay,
  '/pages/rating': rating,
  '/pages/video': (_world, query) => video(query),
  '/pages/social': social,
  '/pages/payment': payment,
  '/pages/payment/result': () => notice('Payment', 'Thank you! Your course is ready.'),
  '/pages/payment/error': () => notice('Payment', 'The payment has failed. Please go back and try again.'),
};

/** A video's player also stands at the address that video sites have for it. */
const PLAYER = /^\/embed\/([^/?]+)\??/;

/** Sends an embedded page. Tells whether the path was one of theirs. */
export function sendPage(world: World, response: ServerResponse, url: URL): boolean {
  const { pathname, searchParams } = new URL((url.pathname + url.search).replace(PLAYER, '/pages/video?v=$1&'), url);
  if (!pathname.startsWith('/pages/')) return false;
  if (pathname === '/pages/payment/pay') {
    response.writeHead(303, { location: pay(world, searchParams) }).end();
    return true;
  }
  const page = PAGES[pathname];
  const html = page ? page(world, searchParams) : notice('Not found', 'This page does not exist.');
  response
    .writeHead(page ? 200 : 404, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
    .end(html);
  return true;
}
