/** They arrive together: a newcomer goes from one to the next. */
export { default as ConfirmAndPaySchedule } from './confirm/ConfirmAndPaySchedule';
export { default as GetStartedMain } from './getStarted/GetStartedMain';
export { default as GetStartedVNMain } from './getStarted/GetStartedVNMain';
export { RegisterInfoPackage, RegisterInfoVNPackage } from './register/RegisterPager';
export { default as SetUpTrialLesson } from './trial/SetUpTrialLesson';
export { default as SetUpTrialVNLesson } from './trial/SetUpTrialVNLesson';
