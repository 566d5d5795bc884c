/** The emblem of each topic, by hashtag in the order of its topics. */
const TOPICS: Record<number, string[]> = {
  1: ['alarm-clock', 'beach-with-umbrella', 'house-with-garden', 'cityscape', 'last-quarter-moon-face'],
  2: ['hot-beverage', 'steaming-bowl', 'cooking', 'oden', 'wastebasket'],
  3: ['airplane', 'world-map', 'luggage', 'backpack', 'camera-with-flash'],
  4: ['briefcase', 'waving-hand', 'handshake', 'laptop', 'speech-balloon'],
  5: ['smiling-face', 'people-hugging', 'trophy', 'broken-heart', 'old-woman'],
  6: ['party-popper', 'clapper-board', 'headphone', 'folded-hands', 'classical-building'],
  7: ['mobile-phone', 'books', 'satellite-antenna', 'robot', 'locked'],
  8: ['thermometer', 'person-running', 'sleeping-face', 'dizzy', 'bicycle'],
};

export const topicEmblem = (id: number) => TOPICS[Math.floor(id / 10)]?.[(id % 10) - 1] ?? 'bullseye';
export const tagEmblem = (id: number) =>
  [
    'sun',
    'fork-and-knife-with-plate',
    'airplane-departure',
    'briefcase',
    'busts-in-silhouette',
    'clapper-board',
    'robot',
    'green-apple',
  ][id - 1] ?? 'star';

/** Emblems of all other small pictures, by kind and name. */
export const EMBLEMS: Record<string, Record<string, string>> = {
  stickers: {
    happy: 'grinning-face',
    laughing: 'face-with-tears-of-joy',
    love: 'smiling-face-with-heart-eyes',
    wow: 'astonished-face',
    thinking: 'thinking-face',
    sad: 'crying-face',
    sleepy: 'sleeping-face',
    cool: 'smiling-face-with-sunglasses',
    hello: 'waving-hand',
    'thumbs-up': 'thumbs-up',
    clap: 'clapping-hands',
    question: 'red-question-mark',
    again: 'repeat-button',
    idea: 'light-bulb',
    'well-done': 'party-popper',
    goodbye: 'sparkles',
  },
  goals: {
    work: 'briefcase',
    travel: 'airplane',
    friends: 'people-hugging',
    exam: 'graduation-cap',
    family: 'baby',
    fun: 'popcorn',
  },
  audiences: {
    parent: 'people-hugging',
    primary: 'crayon',
    secondary: 'notebook',
    high: 'books',
    student: 'graduation-cap',
    worker: 'briefcase',
    other: 'glowing-star',
  },
  payment: { card: 'credit-card', wallet: 'mobile-phone-with-arrow', bank: 'bank', installments: 'spiral-calendar' },
  banks: { lotus: 'lotus', river: 'water-wave' },
  support: { team: 'headphone' },
  vouchers: { gift: 'wrapped-gift' },
  alerts: { clock: 'alarm-clock', few: 'hourglass-not-done' },
  levels: { 2001: 'seedling', 2201: 'herb', 2401: 'deciduous-tree', 2801: 'evergreen-tree', 3401: 'rocket' },
  courses: { 1: 'seedling', 2: 'herb', 3: 'deciduous-tree', 4: 'evergreen-tree', 5: 'rocket', 9: 'graduation-cap' },
};
