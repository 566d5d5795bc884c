/**
 * The distances that pages share: changed here, they change everywhere. What belongs to one place alone, like the room
 * between an icon and its word, stands there as a number.
 */
export const SPACE = {
  /** From the edge of a page or sheet to what it holds. */
  page: 16,
  /** From the edge of a card to what it holds. */
  card: 16,
  /** From one card, or row of a list, to the next. */
  cards: 12,
  /** From one part of a page to the next, mostly with a heading of its own. */
  parts: 24,
} as const;
