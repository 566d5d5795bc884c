/** The app's short animations by name. Each is loaded when it is first shown. */
export const lottieRegistry = {
  search: () => import('../../../assets/animations/search.json'),
  coin: () => import('../../../assets/animations/coin.json'),
  userWave: () => import('../../../assets/animations/userWave.json'),
  levelUp: () => import('../../../assets/animations/levelUp.json'),
  confetti: () => import('../../../assets/animations/confetti.json'),
  shine: () => import('../../../assets/animations/shine.json'),
  tavo1: () => import('../../../assets/animations/tavo1.json'),
  tavo2: () => import('../../../assets/animations/tavo2.json'),
  cupReward: () => import('../../../assets/animations/cupReward.json'),
  heart: () => import('../../../assets/animations/heart.json'),
  wellDone: () => import('../../../assets/animations/wellDone.json'),
  loadingDot: () => import('../../../assets/animations/loadingDot.json'),
  speak: () => import('../../../assets/animations/speak.json'),
  calling: () => import('../../../assets/animations/calling.json'),
} as const;

export type AnimationName = keyof typeof lottieRegistry;

/** Confetti falls over a whole area, the others are drawn whole inside theirs. */
export const fitOf = (type: AnimationName) => (type === 'confetti' ? 'cover' : 'contain');
