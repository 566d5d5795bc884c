export { Collapse } from './Collapse';
export { Flip } from './Flip';
export { Motion } from './Motion';
export { Sweep } from './Sweep';
export { useLast } from './useLast';
