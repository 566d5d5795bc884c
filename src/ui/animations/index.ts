export { LottieAnimationView } from './LottieAnimationView';
export { lottieRegistry } from './lottieRegistry';
export type { AnimationHandle } from './types';
