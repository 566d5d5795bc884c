const byId = (id) => document.getElementById(id);
const WANTED = { audio: true, video: { width: 640, height: 480 } };

/** The teacher's microphone and camera with their two buttons. Without them the lesson goes on in writing. */
export class OwnMedia {
  tracks = { audio: undefined, video: undefined };
  #tell;
  #isWanted = false;

  constructor(tell) {
    this.#tell = tell;
    for (const [kind, id] of [
      ['audio', 'microphone-button'],
      ['video', 'camera-button'],
    ]) {
      byId(id).onclick = () => this.#toggle(kind);
    }
  }

  async open() {
    this.#isWanted = true;
    await Promise.all([this.#capture('audio'), this.#capture('video')]);
  }

  close() {
    this.#isWanted = false;
    for (const track of Object.values(this.tracks)) track?.stop();
    this.tracks = { audio: undefined, video: undefined };
    this.#show();
  }

  async #capture(kind) {
    const stream = await navigator.mediaDevices.getUserMedia({ [kind]: WANTED[kind] }).catch(() => undefined);
    const [track] = stream?.getTracks() ?? [];
    if (!this.#isWanted) return track?.stop();
    this.tracks = { ...this.tracks, [kind]: track };
    return this.#show();
  }

  async #toggle(kind) {
    const track = this.tracks[kind];
    if (!track) return this.#capture(kind);
    track.enabled = !track.enabled;
    return this.#show();
  }

  #show() {
    const { audio, video } = this.tracks;
    byId('microphone-button').setAttribute('aria-pressed', audio?.enabled === true);
    byId('camera-button').setAttribute('aria-pressed', video?.enabled === true);
    byId('own').hidden = !video?.enabled;
    const shown = byId('own').srcObject?.getTracks()[0];
    if (shown !== video) byId('own').srcObject = video ? new MediaStream([video]) : null;
    this.#tell(this.tracks);
  }
}
