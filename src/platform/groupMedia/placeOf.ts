import { tokenPayload } from '../tokenPayload';

/** Which room a token opens, and for whom. Nothing for one that can't be read. */
export function placeOf(token: string): { channel: string; uid: number } | undefined {
  const { room, sub } = tokenPayload(token);
  const uid = Number(sub);
  return typeof room === 'string' && room && uid > 0 ? { channel: room, uid } : undefined;
}
