/** A phone plays by itself what it receives. */
export const playVoice = () => () => undefined;
