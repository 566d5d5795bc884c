/** In colour, by the card's place. */
const SIZES = [330, 300, 280, 250, 240];

/** Only an animated card has its colours, and then its picture is larger. The first one has nothing above it. */
export function cardPicture(index: number, state?: 'grayscale' | 'animated') {
  if (state !== 'animated') return { grayscaleAmount: 1, style: { marginTop: index === 0 ? 20 : 60 } };
  const size = SIZES[index] ?? 250;
  return { grayscaleAmount: 0, style: { width: size, height: size, marginTop: index === 0 ? -60 : 60 } };
}
