export type * from './types';
export { servicePush as push } from './servicePush';
