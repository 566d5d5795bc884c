/** A phone's streams hold microphone, camera and memory until they are released. Browsers know no such thing. */
interface PhoneStream extends MediaStream {
  release?: () => void;
}

export const release = (stream: PhoneStream): void => stream.release?.();
