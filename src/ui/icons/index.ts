export { fetchIcons } from './fetchIcons';
export { Icon } from './Icon';
export { iconRegistry, pictures } from './registry';
export type { IconName } from './types';
