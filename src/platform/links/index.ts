export { hostOf, isOutsideAddress, isWebAddress, shownAddress } from './address';
export { openBrowserTab } from './openBrowserTab';
export { openLink } from './openLink';
