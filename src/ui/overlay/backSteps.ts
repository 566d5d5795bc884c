import { createContext } from 'react';

import type { BackKeyHandler } from '@/platform/backKey/types';

/**
 * What the back key does inside the pages, or inside one dialog, before it leaves them. The pages and each dialog ask
 * their own steps: it doesn't matter whether a step was there before the dialog that lies above it.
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
