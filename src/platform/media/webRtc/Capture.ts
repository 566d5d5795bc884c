import { openDevice } from './openDevice';
import { release } from './release';

/** The learner's microphone or camera. Every change of the track is told, so that all connections send the same one. */
export class Capture {
  /** One and the same as long as the track is: a picture that shows it need not begin anew. */
  stream: MediaStream | undefined;
  onChange: (track: MediaStreamTrack | undefined) => void = () => undefined;
  private opening: Promise<boolean> | undefined;
  /** Shows a device that has just opened whether it was closed meanwhile. */
  private closings = 0;
  private constraints: MediaStreamConstraints;
  private isEnabled = true;

  constructor(constraints: MediaStreamConstraints) {
    this.constraints = constraints;
  }

  get track(): MediaStreamTrack | undefined {
    return this.stream?.getTracks()[0];
  }

  /** False when it cannot be had, or when it was closed meanwhile. */
  open(): Promise<boolean> {
    if (this.track?.readyState === 'live') return Promise.resolve(true);
    const opening = (this.opening ??= this.capture().finally(() => {
      if (this.opening === opening) this.opening = undefined;
    }));
    return opening;
  }

  /** Silence or a black picture without giving the device back. */
  enable(enabled: boolean): void {
    this.isEnabled = enabled;
    if (this.track) this.track.enabled = enabled;
  }

  close(): void {
    this.closings++;
    this.opening = undefined;
    this.isEnabled = true;
    const { stream } = this;
    if (!stream) return;
    this.track?.stop();
    this.stream = undefined;
    this.onChange(undefined);
    release(stream);
  }

  private async capture(): Promise<boolean> {
    const { closings } = this;
    let stream: MediaStream;
    try {
      stream = await openDevice(this.constraints);
    } catch {
      return false;
    }
    const [track] = stream.getTracks();
    if (!track || this.closings !== closings) {
      track?.stop();
      release(stream);
      return false;
    }
    track.enabled = this.isEnabled;
    track.onended = () => this.lost(track);
    this.stream = stream;
    this.onChange(track);
    return true;
  }

  /** A headset was unplugged, for example: the device that the browser falls back on takes its place. */
  private lost(track: MediaStreamTrack): void {
    const { stream } = this;
    if (!stream || this.track !== track) return;
    this.stream = undefined;
    this.onChange(undefined);
    release(stream);
    void this.open();
  }
}
