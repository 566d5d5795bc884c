/** One person's side of a talk. This runs in a browser's page, and can use nothing from outside it. */
export interface Side {
  /** The portrait in three layers, as addresses of pictures: without its face's moving parts, the eyes, the mouth. */
  layers: [rest: string, eyes: string, mouth: string];
  ground: string;
  /** When the person talks, in seconds. */
  turns: [from: number, to: number][];
  /** The voice's pitch in hertz. */
  pitch: number;
  seconds: number;
}

/** Draws and hums the talk, and gives back the recording as base64. */
export async function recordTalk({ layers, ground, turns, pitch, seconds }: Side): Promise<string> {
  const WIDTH = 360;
  const HEIGHT = 480;
  const SYLLABLE = 0.19;

  const pictures = await Promise.all(
    layers.map(async (address) => {
      const picture = new Image();
      picture.src = address;
      await picture.decode();
      return picture;
    }),
  );
  const [rest, eyes, mouth] = pictures as [HTMLImageElement, HTMLImageElement, HTMLImageElement];
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT });
  const pen = canvas.getContext('2d')!;

  const isTalking = (time: number) => turns.some(([from, to]) => time >= from && time < to);
  /** From 0 to 1; no two syllables are alike. */
  const openness = (time: number) => {
    if (!isTalking(time)) return 0;
    const syllable = Math.floor(time / SYLLABLE);
    const strength = 0.55 + 0.45 * Math.abs(Math.sin(syllable * 12.9));
    return syllable % 7 === 6 ? 0 : strength * Math.sin((Math.PI * (time % SYLLABLE)) / SYLLABLE);
  };

  /** The face's box is 200 by 200; `y` is where a layer grows and shrinks. */
  const layer = (picture: HTMLImageElement, y: number, height: number) => {
    pen.save();
    pen.translate(0, y);
    pen.scale(1, height);
    pen.translate(0, -y);
    pen.drawImage(picture, 0, 0, 200, 200);
    pen.restore();
  };
  const draw = (time: number) => {
    pen.fillStyle = ground;
    pen.fillRect(0, 0, WIDTH, HEIGHT);
    pen.fillStyle = 'rgba(255, 255, 255, 0.4)';
    for (const [x, y, radius] of [[300, 90, 84], [40, 330, 60]] as const) {
      pen.beginPath();
      pen.arc(x, y, radius, 0, 7);
      pen.fill();
    }
    pen.save();
    // Who listens nods now and then.
    const nod = isTalking(time) ? Math.sin(time * 2.3) * 2 : Math.max(0, Math.sin(time * 1.7)) ** 8 * 6;
    pen.translate(WIDTH / 2 - 210 + Math.sin(time * 0.9) * 3, HEIGHT - 414 + nod);
    pen.scale(2.1, 2.1);
    pen.drawImage(rest, 0, 0, 200, 200);
    layer(eyes, 97, time % 3.1 > 2.95 ? 0.1 : 1);
    layer(mouth, 118, isTalking(time) ? 0.35 + openness(time) : 1);
    pen.restore();
  };

  const audio = new AudioContext();
  const recorded = audio.createMediaStreamDestination();
  const voice = new OscillatorNode(audio, { type: 'sawtooth', frequency: pitch });
  const volume = new GainNode(audio, { gain: 0 });
  voice
    .connect(new BiquadFilterNode(audio, { type: 'lowpass', frequency: pitch * 3 }))
    .connect(volume)
    .connect(recorded);
  const start = audio.currentTime + 0.1;
  for (let time = 0; time < seconds; time += 0.02) {
    volume.gain.linearRampToValueAtTime(openness(time) * 0.16, start + time);
    const melody = 1 + 0.12 * Math.sin(time * 3.1) + 0.05 * Math.sin(time * 7);
    voice.frequency.linearRampToValueAtTime(pitch * melody, start + time);
  }
  voice.start(start);

  const stream = new MediaStream([...canvas.captureStream(20).getTracks(), ...recorded.stream.getTracks()]);
  const recorder = new MediaRecorder(stream, {
    mimeType: 'video/webm;codecs=vp9,opus',
    videoBitsPerSecond: 90_000,
    audioBitsPerSecond: 24_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => void parts.push(data);
  const end = new Promise((done) => (recorder.onstop = done));
  draw(0);
  recorder.start();
  await new Promise<void>((done) => {
    const step = () => {
      const time = audio.currentTime - start;
      draw(Math.max(0, time));
      if (time < seconds) setTimeout(step, 50);
      else done();
    };
    step();
  });
  recorder.stop();
  await end;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return btoa(bytes.reduce((text, byte) => text + String.fromCharCode(byte), ''));
}
