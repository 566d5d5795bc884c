/**
 * The package for phones would load its ciphers with it, and browsers keep their own for https and localhost: the local
 * service is neither in its network.
 */
export function randomUUID(): string {
  const bytes = [...crypto.getRandomValues(new Uint8Array(16))];
  const digits = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-8$4-');
}
