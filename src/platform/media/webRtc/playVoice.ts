/** Lets a member be heard. Returns the end. */
export function playVoice(voice: MediaStream): () => void {
  const player = new Audio();
  player.srcObject = voice;
  player.play().catch(() => undefined);
  return () => void (player.srcObject = null);
}
