import { toQR } from 'toqr';

/** Half of the empty edge that readers need, in dots: the pages around are white, too. */
const EDGE = 2;

export function qrCode(text: string): string {
  const dots = toQR(text);
  const size = Math.sqrt(dots.length);
  const d = Array.from(dots, (dot, at) => (dot ? `M${at % size} ${Math.floor(at / size)}h1v1h-1z` : '')).join('');
  const box = `${-EDGE} ${-EDGE} ${size + 2 * EDGE} ${size + 2 * EDGE}`;
  const ground = `<path d="M${-EDGE} ${-EDGE}h${size + 2 * EDGE}v${size + 2 * EDGE}H${-EDGE}z" fill="#fff"/>`;
  const frame = `xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="${box}"`;
  return `<svg ${frame} shape-rendering="crispEdges">${ground}<path d="${d}" fill="#111827"/></svg>`;
}
