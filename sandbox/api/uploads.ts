import type { Call } from '../http/call.ts';
import { invalid } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';

const MAGIC: [type: string, start: string][] = [
  ['image/jpeg', 'ffd8ff'],
  ['image/png', '89504e47'],
  ['image/gif', '47494638'],
  ['image/webp', '52494646'],
];

/** The bytes decide what a file is: the app calls every picture a JPEG. */
async function store(call: Call) {
  const file = call.form?.get('file');
  if (!file || typeof file === 'string') throw invalid('Please choose a picture.');
  const bytes = Buffer.from(await file.arrayBuffer());
  const start = bytes.subarray(0, 4).toString('hex');
  const type = MAGIC.find(([, magic]) => start.startsWith(magic))?.[0];
  if (!type) throw invalid('Only pictures can be sent.');
  return call.world.uploads.add({ type, bytes });
}

export const uploadRoutes: Routes = { 'POST /v1.1/upload/single': store };
/** The support chat takes pictures of everybody. */
export const guestUploadRoutes: Routes = { 'POST /v1.1/upload/single/guest': store };
