import type { IncomingMessage } from 'node:http';

import type { Fields, Form } from './call.ts';
import { originOf } from './callers.ts';
import { invalid, Refusal } from './refusal.ts';
import { fromText } from './reply.ts';

const MOST_BYTES = 15 * 1024 * 1024;

export interface Body {
  fields: Fields;
  form?: Form;
}

async function readBytes(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MOST_BYTES) throw new Refusal('The file is too large.', 400, 413);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** A JSON object or a multipart form; a request without a body has no fields. */
export async function readBody(request: IncomingMessage): Promise<Body> {
  const bytes = await readBytes(request);
  if (bytes.length === 0) return { fields: {} };
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) {
    const form = (await new Response(new Uint8Array(bytes), { headers: { 'content-type': type } })
      .formData()
      .catch(() => {
        throw invalid('The form could not be read.');
      })) as unknown as Form;
    const fields: Fields = {};
    form.forEach((value, name) => {
      if (typeof value === 'string') fields[name] = value;
    });
    return { fields, form };
  }
  let value: unknown;
  try {
    value = fromText(bytes.toString('utf8'), originOf(request));
  } catch {
    throw invalid('The request is not valid JSON.');
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw invalid('The request must be a JSON object.');
  return { fields: value as Fields };
}
