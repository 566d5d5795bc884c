/** A phone's microphone opens with the first connection: whoever is alone is not heard by it. */
export class OwnVoice {
  readonly level = 0;
  follow(): void {}
}
