import type { IncomingMessage } from 'node:http';

import { networkAddresses } from '../network.ts';

const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Whether this machine was called by a name of its own. A foreign name that leads here belongs to a foreign page; an
 * address in the network can't be made to lead elsewhere.
 */
export function isCalledAtHome({ headers }: IncomingMessage): boolean {
  const name = headers.host?.replace(/:\d+$/, '') ?? '';
  return LOOPBACK.includes(name) || networkAddresses().some(({ address }) => address === name);
}

/** The service's address as the caller knows it: what is sent there names the service by it. */
export const originOf = ({ headers }: IncomingMessage): string => `http://${headers.host}`;

/**
 * Whether one of the service's own pages asks, or no page at all: phones, tests and `curl`. A browser names the page in
 * `origin`, and where it leaves that out, it says at least whether the page is another one's.
 */
export function isOwnPage(request: IncomingMessage): boolean {
  const { origin, 'sec-fetch-site': site = 'none' } = request.headers;
  return origin ? origin === originOf(request) : site === 'same-origin' || site === 'none';
}

/** Whether this machine itself asks, by whichever of its addresses: then both ends of the connection have the same. */
export const isFromHere = ({ socket }: IncomingMessage): boolean =>
  socket.remoteAddress !== undefined && socket.remoteAddress === socket.localAddress;

const CONTROLS = /^\/(sandbox|teacher)(\/|$)/;

/**
 * Whether somebody else in the network asks for the controls, which are for this machine only. The teacher's page is one
 * of them: while it is open anywhere, no teacher answers by itself.
 */
export const isForeignControl = (request: IncomingMessage): boolean =>
  !isFromHere(request) && CONTROLS.test(URL.parse(request.url ?? '', 'http://localhost')?.pathname ?? '/sandbox/');

/** For whoever is refused. */
export const FORBIDDEN =
  'The local service answers at its own addresses only, gives tokens to its own pages only, and its controls and the ' +
  'teacher’s page to the machine on which it runs.\n';
