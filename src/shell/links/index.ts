export { isOwnAddress, openAddress, ownLinks } from './openAddress';
