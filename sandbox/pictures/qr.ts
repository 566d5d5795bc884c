/** A pattern that looks like a payment code. It can't be scanned: nobody should send money because of a practice. */
export function practiceCode(text: string): string {
  const size = 25;
  let seed = [...text].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 65_521, 7);
  const next = () => (seed = (seed * 75 + 74) % 65_537);
  const inCorner = (x: number, y: number) => (x < 8 || x > size - 9) && (y < 8 || (y > size - 9 && x < 8));
  const dots = Array.from({ length: size * size }, (_, at) => [at % size, Math.floor(at / size)] as const)
    .filter(([x, y]) => next() % 2 === 0 && !inCorner(x, y))
    .map(([x, y]) => `M${x} ${y}h1v1h-1z`);
  const corner = (x: number, y: number) => `M${x} ${y}h7v7h-7zm1 1v5h5v-5zm1 1h3v3h-3z`;
  const d = [...dots, corner(0, 0), corner(size - 7, 0), corner(0, size - 7)].join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="-2 -2 29 29"><rect x="-2" y="-2" width="29" height="29" fill="#fff"/><path d="${d}" fill-rule="evenodd" fill="#111827"/></svg>`;
}
