/** So many samples are most of the time between two reports. */
const LENGTH = 8192;

/** Tells how loud the learner is while nobody else is there: otherwise the connections to the others tell it. */
export class OwnVoice {
  private stream: MediaStream | undefined;
  private context: AudioContext | undefined;
  private analyser: AnalyserNode | undefined;
  private samples = new Float32Array(LENGTH);

  /** Without a stream it rests. */
  follow(stream: MediaStream | undefined): void {
    if (stream === this.stream) return;
    void this.context?.close();
    this.stream = stream;
    this.context = this.analyser = undefined;
    if (!stream) return;
    this.context = new AudioContext();
    const analyser = new AnalyserNode(this.context, { fftSize: LENGTH });
    this.context.createMediaStreamSource(stream).connect(analyser);
    this.analyser = analyser;
  }

  /** From 0 to 1. */
  get level(): number {
    this.analyser?.getFloatTimeDomainData(this.samples);
    return this.analyser ? Math.min(1, Math.max(...this.samples)) : 0;
  }
}
