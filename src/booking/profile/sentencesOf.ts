/** The sentences of a text, without their full stops. */
export const sentencesOf = (text: string): string[] =>
  text
    .split('.')
    .map((sentence) => sentence.trim())
    .filter(Boolean);
