/**
 * `Motion` brings something in and takes it out, `Collapse` folds a part of a page away. Anything else is a `MovingView`:
 * its style moves by itself with `movement`, or changes with `gradually`. What may move for long is a `RestingView`.
 */
export { Collapse } from './Collapse';
export { Motion } from './Motion';
export { Sweep } from './Sweep';
export { useLast } from './useLast';
