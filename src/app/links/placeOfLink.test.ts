import { expect, test } from 'vitest';

import { isLinkToSupport, placeOfLink } from './placeOfLink';

const payment = (voucher: string, selectedPackageId: string) => ['Payment', { voucher, selectedPackageId }];

test.each([
  ['profile/me', ['Account']],
  ['profile/123', ['FriendStatus', { friend: { id: 123 } }]],
  ['profile/somebody', undefined],
  ['payment/histories', ['PurchaseHistory']],
  ['payment/histories/55', ['PurchaseDetail', { id: '55' }]],
  ['payment/histories/', undefined],
  ['payment/histories?', ['PurchaseHistory']],
  ['relation/friend-requests/receive', ['Friend', { tab: 'request' }]],
  ['chat/a%2Fb', ['ConversationScreen', { channel_id: 'a%2Fb' }]],
  ['payment/checkout?package_id=9&voucher_code=NEW%20YEAR', payment('NEW YEAR', '9')],
  ['payment/checkout?package_id=9', payment('', '9')],
  ['payment/checkout', undefined],
  ['study', ['Tabbar', { screen: 'Topics' }]],
  ['study/', undefined],
  ['study?from=mail', undefined],
  ['chat/', undefined],
  ['constructor', undefined],
  ['community-rooms/7', undefined],
])('%s', (path, place) => expect(placeOfLink(`tavo://${path}`, false)).toEqual(place));

test.each([
  ['payment/checkout?package_id=9', ['Pricing']],
  ['study', ['Tabbar', { screen: 'GlobalDaily' }]],
])('%s of a learner from abroad', (path, place) => expect(placeOfLink(`tavo://${path}`, true)).toEqual(place));

test('a text that is no link leads nowhere', () => expect(placeOfLink('profile/me', false)).toBeUndefined());

test.each([
  ['chat_supporter', true],
  ['chat/support-7', true],
  ['chat/direct-7', false],
])('whether %s means the support chat', (path, means) =>
  expect(isLinkToSupport(`tavo://${path}`, 'support-7')).toBe(means),
);
