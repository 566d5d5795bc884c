export { startingBlocks } from './getStarted/startingBlocks';
export { SetUpTrialLessonProvider } from './trial/SetUpTrialLessonProvider';
