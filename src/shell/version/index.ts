export { AppVersionProvider } from './AppVersionProvider';
