const SPECIAL = /[.*+?^${}()|[\]\\]/g;

/** The title in pieces: those that the learner typed, in small letters or large, are marked. */
export function highlighted(title: string, query: string): { text: string; isMatch: boolean }[] {
  if (query === '') return [{ text: title, isMatch: false }];
  const typed = new RegExp(`(${query.replace(SPECIAL, '\\$&')})`, 'gi');
  // Whatever the expression's group has caught stands at the odd places.
  return title.split(typed).map((text, place) => ({ text, isMatch: place % 2 === 1 }));
}
