/**
 * A number that is pasted, or filled in by the device, comes with spaces and often with the country's code, which
 * stands beside the field already. An e-mail address stays as it is: it signs in, too.
 */
export function plainNumber(text: string, code: string): string {
  if (text.includes('@')) return text.trim();
  const number = text.replace(/[\s().-]/g, '');
  return number.startsWith(code) ? number.slice(code.length) : number;
}
