export { Collapse } from './Collapse';
export { Motion } from './Motion';
export { Sweep } from './Sweep';
export { useLast } from './useLast';
