export { ParentInfoProvider } from './profile/ParentInfoProvider';
