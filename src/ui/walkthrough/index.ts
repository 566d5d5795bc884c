export type { Walkthrough } from './Walkthrough';
export { useWalkthrough, WalkthroughProvider } from './WalkthroughProvider';
export { WalkthroughStep } from './WalkthroughStep';
