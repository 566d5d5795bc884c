export interface Place {
  name: string;
  params?: Record<string, unknown>;
}

/** Paths that links name after "://". */
const DefinedDeepLink = {
  receiveFriendRequest: 'relation/friend-requests/receive',
  chatSupporter: 'chat_supporter',
  chatChannel: 'chat',
  profileMe: 'profile/me',
  profileInfo: 'profile/info',
  profileReferralCode: 'profile/referral_code',
  paymentCheckout: 'payment/checkout',
  paymentHistories: 'payment/histories',
  paymentHistoryDetail: 'payment/histories',
  levelHistories: 'level_histories',
  communityRooms: 'community-rooms',
  profileUser: 'profile',
  study: 'study',
} as const;

const PLACES: Record<string, Place | undefined> = {
  [DefinedDeepLink.chatSupporter]: { name: 'Chat' },
  [DefinedDeepLink.receiveFriendRequest]: { name: 'Friend', params: { tab: 'request' } },
  [DefinedDeepLink.profileMe]: { name: 'Account' },
  [DefinedDeepLink.profileInfo]: { name: 'MainProfile' },
  [DefinedDeepLink.profileReferralCode]: { name: 'Referal' },
  [DefinedDeepLink.study]: { name: 'Tabbar', params: { screen: 'Topics' } },
  [DefinedDeepLink.paymentHistories]: { name: 'PurchaseHistory' },
};

function placeWithId(path: string): Place | undefined {
  const slash = path.lastIndexOf('/');
  const id = path.slice(slash + 1);
  if (slash < 0 || !id) return undefined;
  switch (path.slice(0, slash)) {
    case DefinedDeepLink.chatChannel:
      return { name: 'ConversationScreen', params: { channel_id: id } };
    case DefinedDeepLink.paymentHistoryDetail:
      return { name: 'PurchaseDetail', params: { id } };
    case DefinedDeepLink.levelHistories:
      return { name: 'RateInfoScreen', params: { historyId: id } };
    case DefinedDeepLink.profileUser: {
      const friend = parseInt(id, 10);
      return Number.isNaN(friend) ? undefined : { name: 'FriendStatus', params: { friend: { id: friend } } };
    }
    default:
      return undefined;
  }
}

function checkout(query: string, isGlobal: boolean): Place {
  if (isGlobal) return { name: 'Pricing' };
  const params = new URLSearchParams(query);
  const voucher = params.get('voucher_code') ?? '';
  return { name: 'Payment', params: { voucher, selectedPackageId: params.get('package_id') ?? '' } };
}

/** The place in the app that a link of any scheme names. Links to community rooms have a handler of their own. */
export function placeOfLink(link: string, isGlobal: boolean): Place | undefined {
  if (link.includes(DefinedDeepLink.communityRooms)) return undefined;
  const [path = '', query] = (link.split('://')[1] ?? '').split('?');
  if (query) return path === DefinedDeepLink.paymentCheckout ? checkout(query, isGlobal) : undefined;
  return Object.hasOwn(PLACES, path) ? PLACES[path] : placeWithId(path);
}
