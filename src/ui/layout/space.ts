const page = 16;
const blocks = 16;

/**
 * The distances that pages share: changed here, they change everywhere. What belongs to one place alone, like the room
 * between an icon and its word, stands there as a number.
 */
export const SPACE = {
  /** From the edge of a page or sheet to what it holds. */
  page,
  /** The same where one thing is asked or told: in a dialog, in a step of signing in, on an empty page. */
  dialog: 24,
  /** From the edge of a card to what it holds. */
  card: 16,
  /** From one card, or row that looks like one, to the next. */
  cards: 12,
  /** From one block of a page, card or dialog to the next, each about something else. */
  blocks,
  /** Around each card of a grid: two of them lie between it and the next. */
  gridCell: blocks / 2,
  /** Beside such a grid: its outer cards stand at the page's edge. */
  gridEdge: page - blocks / 2,
} as const;
