import type { Walkthrough } from '@/ui/walkthrough';

interface Surroundings {
  isTablet: boolean;
  /** On a phone the first topic lies below the welcome. */
  scrollDown: () => void;
  chooseTeacher: () => void;
}

/** The welcome can be read for so long; then the list has time to move. */
const WELCOMES_FOR_MS = 3000;
const SCROLLS_DOWN_FOR_MS = 1000;

/** From the welcome to the "Join" of the first topic. A touch there leads on. */
export function runTour(walkthrough: Walkthrough, { isTablet, scrollDown, chooseTeacher }: Surroundings): void {
  const moveOn = () => {
    if (isTablet) return;
    walkthrough.hide();
    scrollDown();
  };
  const timers = [
    setTimeout(moveOn, WELCOMES_FOR_MS),
    setTimeout(() => walkthrough.goTo(1), WELCOMES_FOR_MS + SCROLLS_DOWN_FOR_MS),
  ];
  walkthrough.begin((isTaken) => {
    timers.forEach(clearTimeout);
    if (isTaken) chooseTeacher();
  });
}
