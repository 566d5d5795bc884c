/*
 * Shows a sign-in window with the practice accounts of one provider. The query names the provider,
 * the learners linked to it become buttons, and each button carries an identity token as its
 * value. A click posts that token to the window that opened this one, which receives it only if it
 * has the same origin as this page. The window then closes after a second.
 */
import { randomUUID } from 'node:crypto';

import { AuthSocialType } from '../../src/core/model/enums.ts';
import type { World } from '../world/world.ts';
import { layout, notice, safe } from './layout.ts';

/**
 * The key is what the query sends and also the name of the icon file, so "fb" needs
 * "/icons/fb.svg". The type is what learners' identities are compared with.
 */
const PROVIDERS: Record<string, { type: number; name: string }> = {
  google: { type: AuthSocialType.GOOGLE, name: 'Google' },
  fb: { type: AuthSocialType.FACEBOOK, name: 'Facebook' },
  apple: { type: AuthSocialType.APPLE, name: 'Apple' },
};

/**
 * Plain rules without a style tag, which is added further down. They stand after the frame's own
 * styles, so that with equal weight they win: the page becomes 420 pixels wide instead of 560.
 */
const STYLE = `
main{max-width:420px}
header{text-align:center;margin:16px 0 24px}
.accounts{padding:8px 0;overflow:hidden}
button{font:inherit;color:inherit;border:0;cursor:pointer;width:100%}
.account{display:flex;gap:14px;align-items:center;text-align:start;background:none;padding:10px 16px;min-height:64px}
.account:hover{background:#f1f5fb}
.account img,.account i{width:44px;height:44px;border-radius:50%;flex:none}
.account i{display:grid;place-items:center;background:#e8f1ff;color:#1f5fd0;font:800 24px/1 Manrope,sans-serif}
.account b{display:block;font-weight:800}
.account small{font-size:14px;color:#4a5568}
:focus-visible{outline:3px solid #2971f0;outline-offset:-3px}`;

/** The app closes this window once it has the answer. Where it has gone meanwhile, the window goes by itself. */
const SCRIPT = `
for (const button of document.querySelectorAll('.account')) button.onclick = () => {
  opener?.postMessage({ identityToken: button.value }, location.origin);
  setTimeout(close, 1000);
};
document.querySelector('.quiet').onclick = () => close();`;

/**
 * `picture` is markup and goes in untouched, while the other three are escaped. The class
 * "account" is more than a look: the script finds the buttons by it.
 */
const account = (token: string, picture: string, name: string, about: string) =>
  `<button class="account" value="${safe(token)}">${picture}
<span><b>${safe(name)}</b><small>${safe(about)}</small></span></button>`;

/** Plays a provider's sign-in: the accounts that the service knows from there, and a new one at every opening. */
export function social(world: World, query: URLSearchParams): string {
  const provider = PROVIDERS[query.get('provider') ?? ''];
  if (!provider) return notice('Sign in', 'This way to sign in is not known.');
  const { type, name } = provider;
  // An empty list drops a learner from the result, be it for another provider or for having no
  // social identity at all. If nobody is left, the card still offers the new account.
  const known = [...world.accounts.learners.values()].flatMap(({ record, social: identity }) => {
    if (identity?.type !== type) return [];
    const portrait = `<img src="/images/learners/${record.id}.svg" alt="">`;
    return account(identity.identity, portrait, record.name ?? 'No name yet', record.phone ?? 'No phone number yet');
  });
  // The random token is made for each request, so it matches none of the identities listed above
  // it.
  const somebody = account(randomUUID(), '<i aria-hidden="true">+</i>', 'Somebody new', 'Starts with a fresh account');
  return layout(
    `Sign in with ${name}`,
    `<style>${STYLE}</style>
<header><img src="/icons/${query.get('provider')}.svg" alt="" width="48" height="48">
<h1>Sign in with ${name}</h1><p>Choose one of the practice accounts</p></header>
<div class="card accounts">${known.join('')}${somebody}</div>
<button class="button quiet">Cancel</button>
<script>${SCRIPT}</script>`,
  );
}
