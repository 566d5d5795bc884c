import { beforeEach, expect, test, vi } from 'vitest';

import { saveString, StorageKey } from '@/platform/storage';

import { api } from '.';
import { FakeService } from '../testing/FakeService';

const NOW = 1_700_000_000;
let service: FakeService;

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 + 500, toFake: ['Date'] });
  service = new FakeService();
  saveString(StorageKey.DEVICE_ID, 'device');
});

type Call = [call: () => Promise<unknown>, request: string, body?: unknown];

test.each<Call>([
  // An id stays one segment.
  [() => api.quiz.result('a/b?c'), 'GET /v1.2/quiz/a%2Fb%3Fc/result'],
  [
    () => api.user.putEditSaveMessages({ id: 7, message_id: '../9', content: 'x' }),
    'PUT /v1.2/users/save-messages/7/..%2F9',
    { content: 'x' },
  ],
  [() => api.user.deleteUserSaveMessages({ id: 7, message_id: '9' }), 'DELETE /v1.2/users/save-messages/7/9'],

  // Whose value wins where the cursor and the operation name the same parameter differs by operation.
  [
    () => api.common.getTopicHashtag(5, undefined, '?limit=9&after=a%20b&after=c+d'),
    'GET /v1.2/hash-tags/topics?limit=20&after=c+d&hash_tag_id=5',
  ],
  [() => api.notification.list('limit=3&next=4'), 'GET /v1.1/user/notifications?limit=10&next=4'],
  [() => api.groupTalk.getListRooms({ after: 'limit=20' }), 'GET /v1.2/community-rooms/list?limit=20&filter_type=0'],
  [() => api.chat.roomMessage({ room_id: 'r', next: 'room_id=s' }), 'GET /v1.1/chat/messages?room_id=s'],
  [
    () => api.user.getUserSaveMessages({ limit: 10, before: 'before=5&limit=4' }),
    'GET /v1.2/users/save-messages?limit=4&before=5',
  ],
  [() => api.relation.getFriend('keyword=a&page=2'), 'GET /v1.1/relation/friends/me?keyword=a&page=2'],
  [() => api.relation.getFriend('keyword=a&page=2', 'b'), 'GET /v1.1/relation/friends/me?keyword=b&page=2'],
  [() => api.topicRegistration.list('a=1'), 'GET /v1.2/topic-registrations?next=a%3D1'],

  // What is absent is not sent.
  [() => api.common.getSuggestMod(null, 10), 'GET /v1.1/relation/moderators/suggest?limit=10'],
  [() => api.roadmap.getListRoadmapOfALevel(null), 'GET /v1.2/roadmap'],
  [() => api.topics.getAvailableMods(5), 'GET /v1.2/topics/available-moderators?topic_id=5'],
  [() => api.topics.getAvailableMods(5, false), 'GET /v1.2/topics/available-moderators?topic_id=5&is_tomorrow=false'],

  [
    () => api.topics.searchTopic('  food ', 2001, 'keyword=x'),
    'GET /search/type?keyword=food&type=topic_hashtags&user_level=2001',
  ],
  [
    () => api.topicRegistration.register({ moderator_id: 1, hash_tag_id: 0 }),
    'POST /v1.2/topic-registrations/register',
    { moderator_id: 1, hash_tag_id: 0 },
  ],
  [
    () => api.topicRegistration.register({ moderator_id: 1, hash_tag_id: 3 }),
    'POST /v1.2/topic-registrations/hash-tag/register',
    { moderator_id: 1, hash_tag_id: 3 },
  ],
  [
    () => api.chat.sendEmotion({ emotion_id: 1, room_id: 'r' }),
    'POST /v1.1/chat/emotions',
    { emotion_id: 1, room_id: 'r', nonce: `${NOW + 1}` },
  ],
  [
    () => api.push.registerAPNS({ fcm_token: 't' }),
    'POST /v1.1/user/push/register',
    { fcm_token: 't', device_id: 'device' },
  ],
  [() => api.room.cancel(), 'POST /v1.2/rooms/cancel'],
])('%s sends %s', async (call, expected, body) => {
  await call();
  expect(service.last.line).toBe(expected);
  expect(service.last.body).toEqual(body);
});

type Gap = [what: string, ask: () => Promise<{ data: unknown }>, sent: unknown, read: unknown];

test.each<Gap>([
  [
    'an offer without a picture',
    api.common.getListBanner,
    [{ id: 1, position: 'fullscreen', image: null }],
    [{ id: 1, thumb: '', image: { url: '', width: 0, height: 0 } }],
  ],
  [
    'people without portraits',
    api.room.current,
    { room: { id: 'r', moderator: { id: 2, avatar: null }, members: [{ id: 4, name: 'Minh', avatar: null }, null] } },
    { room: { moderator: { id: 2, avatar: '' }, members: [{ id: 4, name: 'Minh', avatar: '' }] } },
  ],
  ['a country without a name', api.configurations.getPhoneCodes, [{ code: 'VN', phone: '+84' }], [{ name: '' }]],
  ['a null among reasons', () => api.common.getReportReason('x'), [null, { id: 1 }], [{ id: 1, content: '' }]],
  [
    'a null among highlights',
    api.notification.list,
    [{ id: 1, content: { text: 'Hi', highlights: [null, { offset: 0, length: 1 }] } }],
    [{ content: { highlights: [{ offset: 0, length: 1 }] } }],
  ],
  [
    'a notification that came broken',
    api.notification.list,
    [null, { id: 1, content: null }, { id: 2, content: { text: 'Hi' } }],
    [{ id: 2, content: { text: 'Hi' } }],
  ],
  ['no list', api.popup.getAllPopup, null, []],
])('%s breaks no screen', async (_, ask, data, read) => {
  service.answer = () => ({ error_code: 0, data });
  expect((await ask()).data).toMatchObject(read as object);
});

test('only purchases that can still be paid are waiting', async () => {
  service.answer = () => ({ error_code: 0, data: [{ expired_at: NOW }, { expired_at: NOW + 1 }] });
  expect(await api.payment.filterWaitingPaymentPackages()).toMatchObject([{ expired_at: NOW + 1 }]);
});

test('a cancelled reminder names its room, a refused one brings nothing', async () => {
  service.answer = () => ({ error_code: 0, data: { other: 1 } });
  expect(await api.groupTalk.cancelReminder('r')).toEqual({ error_code: 0, data: { community_room_id: 'r' } });
  const refusal = { error_code: 3505, message: 'No', data: { community_room_id: 'r' } };
  service.answer = () => refusal;
  expect(await api.groupTalk.cancelReminder('r')).toEqual({ ...refusal, data: undefined });
});

test('an upload sends a form, tells its progress and raises nothing', async () => {
  const picture = 'data:image/jpeg;base64,AAAA';
  const progress = vi.fn();
  const stored = { error_code: 0, data: { id: 1, url: '/a.jpg' } };
  service.answer = () => stored;
  expect(await api.upload.single('me', picture, progress)).toEqual(stored);
  const { line, body, onProgress } = service.last;
  const form = body as FormData;
  expect([line, form.get('type'), (form.get('file') as File).name]).toEqual([
    'POST /v1.1/upload/single',
    'avatars',
    'me',
  ]);
  onProgress?.(0.25);
  expect(progress).toHaveBeenCalledWith(25);

  const refusal = { error_code: 400, message: 'Too big' };
  api.client.v1.transport = async () => ({ status: 400, body: refusal });
  expect(await api.upload.singleGuest('support_chat', { file: picture, mime: 'image/png' })).toEqual(refusal);
  new FakeService().answer = () => new Error('No reply');
  expect(await api.upload.single('avatars', picture)).toBeUndefined();
});

test('a translation gives its segments, and nothing when it fails', async () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  const fetch = vi.spyOn(globalThis, 'fetch');
  fetch.mockResolvedValueOnce(
    Response.json([
      [
        ['Xin ', 'Hello '],
        ['chào', 'there'],
      ],
    ]),
  );
  expect(await api.common.googleTranslate('Hello & there')).toEqual(['Xin ', 'chào']);
  expect(fetch.mock.calls[0]![0]).toMatch(
    /\/translate_a\/single\?client=gtx&sl=auto&tl=vi&dt=t&q=Hello%20%26%20there$/,
  );
  fetch.mockResolvedValue(new Response('', { status: 500 }));
  expect(await api.common.googleTranslate('Hello')).toEqual([]);
  expect(await api.common.autoDetectTranslate('Hello', 'vi')).toBe('');
  fetch.mockRestore();
});
