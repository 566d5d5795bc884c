import { network } from '@/platform/network';

import type { Envelope } from './Envelope';
import { serviceClock } from './serviceClock';

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** Milliseconds. */
  timeout: number;
  /** Told which part of the body has been sent, from 0 to 1. */
  onProgress?: (fraction: number) => void;
}

export interface HttpReply {
  status: number;
  /** An empty record when there was nothing to parse. */
  body: Partial<Envelope<unknown>>;
}

/**
 * Why there is no reply. After a broken connection nobody knows whether the request arrived; an unknown cause kept it
 * from being sent at all.
 */
export type SilenceReason = 'offline' | 'timeout' | 'broken' | 'unknown';

export class Silence extends Error {
  reason: SilenceReason;

  constructor(reason: SilenceReason) {
    super(`No reply (${reason})`);
    this.name = 'Silence';
    this.reason = reason;
  }
}

/** Fails only with a `Silence`: every reply is one, whatever its status. */
export type Transport = (request: HttpRequest) => Promise<HttpReply>;

/** A message is drawn as it comes: anything but a text would break the screen. */
function parsed(text: string): HttpReply['body'] {
  try {
    const { message, ...rest } = JSON.parse(text) as HttpReply['body'];
    return typeof message === 'string' ? { ...rest, message } : rest;
  } catch {
    return {};
  }
}

/** `fetch` can't tell the progress of an upload, so this is the older facility; phones and browsers both have it. */
export const transport: Transport = ({ method, url, headers, body, timeout, onProgress }) =>
  new Promise((resolve, reject) => {
    const exchange = new XMLHttpRequest();
    const askedAt = Date.now();
    const fail = (reason: SilenceReason) => () => reject(new Silence(reason));
    exchange.open(method, url);
    exchange.timeout = timeout;
    for (const [name, value] of Object.entries(headers)) exchange.setRequestHeader(name, value);
    exchange.onload = () => {
      serviceClock.set(exchange.getAllResponseHeaders(), askedAt);
      resolve({ status: exchange.status, body: parsed(exchange.responseText) });
    };
    exchange.onerror = () => fail(network.isOffline() ? 'offline' : 'broken')();
    exchange.ontimeout = fail('timeout');
    exchange.onabort = fail('broken');
    if (onProgress) exchange.upload.onprogress = ({ loaded, total }) => onProgress(total ? loaded / total : 0);
    exchange.send(body);
  });
