import type { Destination } from '@/shell/router';

/** Paths that links name after "://". */
const DefinedDeepLink = {
  receiveFriendRequest: 'relation/friend-requests/receive',
  chatChannel: 'chat',
  profileMe: 'profile/me',
  profileInfo: 'profile/info',
  profileReferralCode: 'profile/referral_code',
  paymentCheckout: 'payment/checkout',
  paymentHistories: 'payment/histories',
  paymentHistoryDetail: 'payment/histories',
  levelHistories: 'level_histories',
  profileUser: 'profile',
  study: 'study',
} as const;

const PLACES: Record<string, Destination | undefined> = {
  [DefinedDeepLink.receiveFriendRequest]: ['Friend', { tab: 'request' }],
  [DefinedDeepLink.profileMe]: ['Account'],
  [DefinedDeepLink.profileInfo]: ['MainProfile'],
  [DefinedDeepLink.profileReferralCode]: ['Referal'],
  [DefinedDeepLink.paymentHistories]: ['PurchaseHistory'],
};

function placeWithId(path: string): Destination | undefined {
  const slash = path.lastIndexOf('/');
  const id = path.slice(slash + 1);
  if (slash < 0 || !id) return undefined;
  switch (path.slice(0, slash)) {
    case DefinedDeepLink.chatChannel:
      return ['ConversationScreen', { channel_id: id }];
    case DefinedDeepLink.paymentHistoryDetail:
      return ['PurchaseDetail', { id }];
    case DefinedDeepLink.levelHistories:
      return ['RateInfoScreen', { historyId: id }];
    case DefinedDeepLink.profileUser: {
      const friend = parseInt(id, 10);
      return Number.isNaN(friend) ? undefined : ['FriendStatus', { friend: { id: friend } }];
    }
    default:
      return undefined;
  }
}

function checkout(query: string, isGlobal: boolean): Destination {
  if (isGlobal) return ['Pricing'];
  const params = new URLSearchParams(query);
  const voucher = params.get('voucher_code') ?? '';
  return ['Payment', { voucher, selectedPackageId: params.get('package_id') ?? '' }];
}

/** The support chat is a sheet over whatever is open, and no place of its own: also where a link names its channel. */
export function isLinkToSupport(link: string, supportChannel?: string): boolean {
  const path = link.split('://')[1];
  return path === 'chat_supporter' || path === `${DefinedDeepLink.chatChannel}/${supportChannel}`;
}

/** The place in the app that a link of any scheme names. */
export function placeOfLink(link: string, isGlobal: boolean): Destination | undefined {
  const [path = '', query] = (link.split('://')[1] ?? '').split('?');
  if (query) return path === DefinedDeepLink.paymentCheckout ? checkout(query, isGlobal) : undefined;
  // The same topics stand in a tab of another name for learners from abroad.
  if (path === DefinedDeepLink.study) return ['Tabbar', { screen: isGlobal ? 'GlobalDaily' : 'Topics' }];
  return Object.hasOwn(PLACES, path) ? PLACES[path] : placeWithId(path);
}
