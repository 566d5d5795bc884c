import type { RawData } from 'ws';

/** A JSON object with a type, as all messages of this service's WebSockets; undefined for anything else. */
export function readMessage<T extends { type: string }>(bytes: RawData): T | undefined {
  try {
    const value: unknown = JSON.parse(String(bytes));
    return typeof value === 'object' && value !== null && 'type' in value ? (value as T) : undefined;
  } catch {
    return undefined;
  }
}
