/** What a JWT says; nothing if it can't be read. Its signature is the service's business. */
export function tokenPayload(token: string): Partial<Record<string, unknown>> {
  try {
    const payload = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    return (JSON.parse(atob(payload)) as Record<string, unknown> | null) ?? {};
  } catch {
    return {};
  }
}
