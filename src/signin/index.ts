export { ChoiceList } from './profile/ChoiceList';
export { ParentInfoProvider } from './profile/ParentInfoProvider';
export { profileSteps } from './profile/profileSteps';
