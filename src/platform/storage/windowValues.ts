import { browserTexts } from './browserTexts';
import { keepValues } from './keepValues';

/** Survive a reload, and end with the browser's window. */
export const windowValues = keepValues(browserTexts('sessionStorage'));
