export { WORD_CARD, WORD_PICTURE } from './shape';
export { WordEntry } from './WordEntry';
export { WordIcon } from './WordIcon';
