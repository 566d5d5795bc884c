export { startingBlocks } from './getStarted/startingBlocks';
export { GlobalTooltipProvider } from './home/GlobalTooltipProvider';
export { SetUpTrialLessonProvider } from './trial/SetUpTrialLessonProvider';
