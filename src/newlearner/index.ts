export { startingBlocks } from './getStarted/startingBlocks';
export { GlobalTooltipProvider } from './GlobalTooltipProvider';
export { SetUpTrialLessonProvider } from './trial/SetUpTrialLessonProvider';
