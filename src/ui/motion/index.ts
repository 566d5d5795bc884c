export { Collapse } from './Collapse';
export { Motion } from './Motion';
export { Spin } from './Spin';
export { Sweep } from './Sweep';
export { useLast } from './useLast';
