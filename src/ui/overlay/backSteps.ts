import { createContext } from 'react';

import type { BackKeyHandler } from '@/platform/backKey/types';

/**
 * What the back key does inside the pages, or inside one dialog, before it leaves them. They pass each press on to their
 * steps: whether a step came before them or later, it is asked in its turn.
 */
export class BackSteps {
  private steps: readonly BackKeyHandler[] = [];

  /** Returns the removal. */
  add(step: BackKeyHandler): () => void {
    this.steps = [step, ...this.steps];
    return () => (this.steps = this.steps.filter((other) => other !== step));
  }

  /** Returns whether one has taken the press; the newest is asked first. */
  press = (): boolean => this.steps.some((step) => step());
}

/** Of all pages. */
export const pageSteps = new BackSteps();

/** Of the dialog that something stands in, else of the pages. */
export const StepsAround = createContext(pageSteps);
