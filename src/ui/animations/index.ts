export { LottieAnimationView } from './LottieAnimationView';
export type { AnimationHandle } from './types';
