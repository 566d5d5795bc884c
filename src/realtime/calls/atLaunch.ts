/** A browser's page is always opened by the learner: nothing can ring before it. */
export {};
