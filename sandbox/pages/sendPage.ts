import type { ServerResponse } from 'node:http';

import type { World } from '../world/world.ts';
import { collabDemo } from './collabPage.ts';
import { notice } from './layout.ts';
import { rating, replay } from './lessonPages.ts';
import { error, pay, payment, result } from './paymentPages.ts';
import { SITE_PAGES } from './sitePages.ts';
import { social } from './socialPage.ts';
import { video } from './videoPage.ts';

const PAGES: Partial<Record<string, (world: World, query: URLSearchParams) => string>> = {
  '/pages/collab/demo': (_world, query) => collabDemo(query),
  '/pages/replay': replay,
  '/pages/rating': rating,
  '/pages/video': (_world, query) => video(query),
  '/pages/social': social,
  '/pages/payment': payment,
  '/pages/payment/result': result,
  '/pages/payment/error': error,
};

/** A video's player also stands at the address that video sites have for it. */
const PLAYER = /^\/embed\/([^/?]+)\??/;
/** Some texts link to pages without naming the site that they belong to. */
const SITE = /^\/(vi\/legal\/|(en|vi|th)\/group-talk-rule)/;

/** Sends an embedded page. Tells whether the path was one of theirs. */
export function sendPage(world: World, response: ServerResponse, url: URL): boolean {
  const address = (url.pathname + url.search).replace(PLAYER, '/pages/video?v=$1&').replace(SITE, '/pages$&');
  const { pathname, searchParams } = new URL(address, url);
  if (!/^\/pages(\/|$)/.test(pathname)) return false;
  if (pathname === '/pages/payment/pay') {
    response.writeHead(303, { location: pay(world, searchParams) }).end();
    return true;
  }
  const page = PAGES[pathname];
  const known = page ? page(world, searchParams) : SITE_PAGES[pathname];
  const html = known ?? notice('Not found', 'This page does not exist.');
  response
    .writeHead(known ? 200 : 404, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
    .end(html);
  return true;
}
