import { tell } from './app.js';

const button = document.getElementById('listen');
const audio = new Audio();
let isPlaying = false;

/** The app has to know: a microphone would hear the slides. */
function follow(plays) {
  if (plays === isPlaying) return;
  isPlaying = plays;
  button.setAttribute('aria-pressed', plays);
  tell(plays ? 'media-playing' : 'media-closed');
}

audio.onplaying = () => follow(true);
audio.onpause = audio.onerror = () => follow(false);
window.addEventListener('pagehide', () => follow(false));
button.onclick = () => (isPlaying ? audio.pause() : audio.play().catch(() => follow(false)));

/** What the button plays from now on; without an address there is nothing to hear. */
export function offer(address) {
  audio.pause();
  // A new address drops the event that would tell it.
  follow(false);
  button.hidden = !address;
  if (address) audio.src = address;
}
