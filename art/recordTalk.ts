/** One person in a recorded talk. */
export interface Speaker {
  /** The portrait in three layers, as addresses of pictures: without its face's moving parts, the eyes, the mouth. */
  layers: [rest: string, eyes: string, mouth: string];
  ground: string;
  /** When the person talks, in seconds. */
  turns: [from: number, to: number][];
  /** The voice's pitch in hertz. */
  pitch: number;
}

/** This runs in a browser's page, and can use nothing from outside it. */
export interface Talk {
  /** Only one of them is seen: who talks, or has talked last. */
  speakers: Speaker[];
  width: number;
  height: number;
  seconds: number;
  /** Bits a second. */
  quality: number;
}

/** Draws and hums the talk, and gives back the recording as base64. */
export async function recordTalk({ speakers, width, height, seconds, quality }: Talk): Promise<string> {
  const SYLLABLE_SECONDS = 0.19;
  const face = Math.max(height * 0.875, Math.min(width, height));

  const pictures = await Promise.all(
    speakers.map(({ layers }) =>
      Promise.all(
        layers.map(async (address) => {
          const picture = new Image();
          picture.src = address;
          await picture.decode();
          return picture;
        }),
      ),
    ),
  );
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d')!;

  const isTalking = ({ turns }: Speaker, time: number) => turns.some(([from, to]) => time >= from && time < to);
  /** From 0 to 1; no two syllables are alike. */
  const openness = (speaker: Speaker, time: number) => {
    if (!isTalking(speaker, time)) return 0;
    const syllable = Math.floor(time / SYLLABLE_SECONDS);
    const strength = 0.55 + 0.45 * Math.abs(Math.sin(syllable * 12.9));
    return syllable % 7 === 6 ? 0 : strength * Math.sin((Math.PI * (time % SYLLABLE_SECONDS)) / SYLLABLE_SECONDS);
  };

  /** The face's box is 200 by 200; `y` is where a layer grows and shrinks. */
  const layer = (picture: HTMLImageElement | undefined, y: number, stretch: number) => {
    if (!picture) return;
    pen.save();
    pen.translate(0, y);
    pen.scale(1, stretch);
    pen.translate(0, -y);
    pen.drawImage(picture, 0, 0, 200, 200);
    pen.restore();
  };
  const drawSpeaker = (speaker: Speaker, at: number, clock: number) => {
    const talks = isTalking(speaker, clock);
    // Nobody nods and blinks together with somebody else.
    const time = clock + at * 1.37;
    const [rest, eyes, mouth] = pictures[at] ?? [];
    pen.fillStyle = speaker.ground;
    pen.fillRect(0, 0, width, height);
    pen.save();
    // Who listens nods now and then.
    const nod = talks ? Math.sin(time * 2.3) * 2 : Math.max(0, Math.sin(time * 1.7)) ** 8 * 6;
    const unit = face / 200;
    pen.translate((width - face) / 2, height - face);
    pen.scale(unit, unit);
    pen.fillStyle = 'rgba(255, 255, 255, 0.34)';
    pen.beginPath();
    pen.arc(100, 104, 78, 0, 7);
    pen.fill();
    pen.translate(Math.sin(time * 0.9) * 1.5, 3 + nod / 2);
    layer(rest, 0, 1);
    layer(eyes, 103, time % 3.1 > 2.95 ? 0.1 : 1);
    layer(mouth, 124, talks ? 0.35 + openness(speaker, clock) : 1);
    pen.restore();
  };
  const draw = (time: number) => {
    const begun = speakers.map(({ turns }) => Math.max(0, ...turns.map(([from]) => (from <= time ? from : 0))));
    const at = begun.indexOf(Math.max(...begun));
    drawSpeaker(speakers[at]!, at, time);
  };

  const audio = new AudioContext();
  const recorded = audio.createMediaStreamDestination();
  const start = audio.currentTime + 0.1;
  for (const speaker of speakers) {
    const { pitch } = speaker;
    const voice = new OscillatorNode(audio, { type: 'sawtooth', frequency: pitch });
    const volume = new GainNode(audio, { gain: 0 });
    voice
      .connect(new BiquadFilterNode(audio, { type: 'lowpass', frequency: pitch * 3 }))
      .connect(volume)
      .connect(recorded);
    for (let time = 0; time < seconds; time += 0.02) {
      volume.gain.linearRampToValueAtTime(openness(speaker, time) * 0.16, start + time);
      const melody = 1 + 0.12 * Math.sin(time * 3.1) + 0.05 * Math.sin(time * 7);
      voice.frequency.linearRampToValueAtTime(pitch * melody, start + time);
    }
    voice.start(start);
  }

  const stream = new MediaStream([...canvas.captureStream(20).getTracks(), ...recorded.stream.getTracks()]);
  const recorder = new MediaRecorder(stream, {
    mimeType: 'video/webm;codecs=vp9,opus',
    videoBitsPerSecond: quality,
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
