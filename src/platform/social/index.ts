import { serviceAddress } from '../serviceAddress';
import type { Social } from './types';

export type { SocialProvider } from './types';

const LOOKS_EVERY_MS = 300;

/** Waits for the account chosen in that window, or for the window's end. */
const choiceIn = (popup: Window, origin: string) =>
  new Promise<string | undefined>((settle) => {
    const end = (token?: string) => {
      clearInterval(looking);
      window.removeEventListener('message', hear);
      window.removeEventListener('pointerup', comeForward);
      popup.close();
      settle(token);
    };
    const hear = ({ source, origin: from, data }: MessageEvent) => {
      if (source === popup && from === origin && typeof data?.identityToken === 'string') end(data.identityToken);
    };
    // It can slip behind the page, whose button waits for it: any press there shows it again.
    const comeForward = () => popup.focus();
    const looking = setInterval(() => popup.closed && end(), LOOKS_EVERY_MS);
    window.addEventListener('message', hear);
    window.addEventListener('pointerup', comeForward);
  });

/** The providers' own sign-ins come with the phone app. Here the local service plays their accounts. */
export const social: Social = {
  isReady: () => true,
  async signIn(provider) {
    const page = serviceAddress(`/pages/social?provider=${provider}`);
    // Browsers open a window only during the press itself, so nothing may be awaited before.
    const popup = window.open(page, '_blank', 'popup,width=420,height=640');
    if (!popup) throw new Error('Your browser has blocked the sign-in window. Please allow it and try again.');
    return choiceIn(popup, page.origin);
  },
};
