/** Which room a token opens, and for whom. Nothing for one that can't be read. */
export function placeOf(token: string): { channel: string; uid: number } | undefined {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    const { room, sub } = JSON.parse(atob(payload)) as { room?: unknown; sub?: unknown };
    const uid = Number(sub);
    return typeof room === 'string' && room && uid > 0 ? { channel: room, uid } : undefined;
  } catch {
    return undefined;
  }
}
