export { CompleteRoadmapLessonView } from './CompleteRoadmapLessonView';
export { LevelUpScreen } from './LevelUpScreen';
export { QuickRateView } from './QuickRateView';
export { QuizAfterRoom as QuizRoomCompleted } from './QuizAfterRoom';
export { RateModView } from '../rating/RateModView';
