// Phones draw the rows of their lists by themselves.
export {};
