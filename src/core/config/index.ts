export { getUrlRoleGroupTalk, IMAGE_DEFAULT } from './addresses';
export { Config } from './Config';
export { settings } from './settings';
