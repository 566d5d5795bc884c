/**
 * The app around this page: its frame, or on a phone, where the page has a window to itself, that window, in which the
 * app listens.
 */
const app = window.parent;

/** Nothing secret is said, so it does not matter on which address the app runs. */
export const tell = (event) => app.postMessage(JSON.stringify({ event }), '*');

function read(text) {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Brings the tokens that the app hands over, and nobody else. */
export function onToken(use) {
  window.addEventListener('message', ({ source, data }) => {
    if (source !== app) return;
    const message = read(data);
    if (message.event === 'new-access-token' && typeof message.data?.token === 'string') use(message.data.token);
  });
}
