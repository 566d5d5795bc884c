const RINGS_EVERY_MS = 2000;
/** Hertz and the second at which each note begins. */
const NOTES = [
  [587, 0],
  [784, 0.22],
  [988, 0.44],
] as const;

/** Rings softly until the returned function is called. A page that nobody has touched yet stays silent. */
export function ring(): () => void {
  const sound = new AudioContext();
  const play = () => {
    for (const [pitch, start] of NOTES) {
      const at = sound.currentTime + start;
      const tone = new OscillatorNode(sound, { frequency: pitch });
      const volume = new GainNode(sound, { gain: 0 });
      volume.gain.setValueAtTime(0, at);
      volume.gain.linearRampToValueAtTime(0.12, at + 0.03);
      volume.gain.exponentialRampToValueAtTime(0.001, at + 0.6);
      tone.connect(volume).connect(sound.destination);
      tone.start(at);
      tone.stop(at + 0.6);
    }
  };
  play();
  const timer = setInterval(play, RINGS_EVERY_MS);
  return () => {
    clearInterval(timer);
    void sound.close();
  };
}
