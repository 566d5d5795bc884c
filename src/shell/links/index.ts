export { openAddress, ownLinks } from './openAddress';
