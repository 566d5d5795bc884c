import { serviceAddress } from '../serviceAddress';
import type { PhoneCodes } from './types';

const TIMEOUT_MS = 10_000;
const UNREACHABLE = 'The phone check cannot be reached. Please look at your connection and try again.';

async function ask(path: string, fields: object): Promise<Record<string, string>> {
  // Phones have no `AbortSignal.timeout`.
  const patience = new AbortController();
  const timeout = setTimeout(() => patience.abort(), TIMEOUT_MS);
  const reply = await fetch(serviceAddress(`/identity/${path}`).href, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(fields),
    signal: patience.signal,
  })
    .then((answer) => answer.json())
    .catch(() => undefined)
    .finally(() => clearTimeout(timeout));
  if (!reply?.data || reply.error_code) throw new Error(reply?.message || UNREACHABLE);
  return reply.data;
}

/** The local service plays the identity service itself. */
export const serviceCodes: PhoneCodes = {
  isReady: () => true,
  isProved: () => false,
  async send(phone) {
    const { handle = '' } = await ask('codes', { phone });
    return handle;
  },
  async confirm(handle, code) {
    const { token = '' } = await ask('tokens', { handle, code });
    return token;
  },
};
