import { afterEach, beforeEach, describe, expect, it } from 'vitest';

import type {
  ConfigurationItem,
  EmbeddedPage,
  SavedNote,
  ServerChatMessage,
  UserPopup,
} from '../../src/core/model/records.ts';
import { TEACHER, TestLearner } from '../rooms/testLearner.ts';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';

let service: Service;
let minh: TestLearner;
let room: string;

const say = (nonce: string) =>
  minh.post<ServerChatMessage>('/v1.1/chat/messages', { room_id: room, message: 'Hello!', message_type: 0, nonce });
const countOf = (event: string) => minh.events.filter(({ topic }) => topic.endsWith(event)).length;

beforeEach(async () => {
  service = await startService({ port: 0, quiet: true });
  minh = await new TestLearner(service.url).start('0900000004');
  await minh.teacher({ auto: false });
  await minh.teacher({ do: 'offer', learner: minh.id, topic_id: 1 });
  room = (await minh.accept()).room.id;
});
afterEach(() => service.close());

describe('in a lesson', () => {
  beforeEach(() => minh.teacher({ do: 'join' }));

  it('the placement test lasts until the teacher has chosen a topic, with slides or without', async () => {
    const { data: items } = await minh.get<ConfigurationItem[]>('/v1.2/configurations');
    const test = items.find(({ key }) => key === 'TOPIC_TEMP_TEST_ID');
    expect(String((await minh.current()).data.room.topic_id)).toBe(test?.value);

    await minh.teacher({ do: 'topic', id: 12 });
    await minh.hears(`room/${room}/room_topic_updated`);
    const { data } = await minh.current();
    expect(data.room).toMatchObject({ topic_id: 12, topic_title: 'A day off well spent' });
    expect(data.content?.embed).toContain('topic=12');
    await minh.teacher({ do: 'topic', id: 13 });
    expect((await minh.current()).data.content).toEqual({});

    const note = await minh.post<SavedNote>('/v1.2/users/save-messages', { content: 'Hello!', room_id: room });
    expect(note.data).toMatchObject({ topic_title: 'Living with other people', moderator_name: 'Maria Santos' });
  });

  it('time runs out when the teacher says so', async () => {
    await minh.teacher({ do: 'time', seconds: 1 });
    await minh.hears(`room/${room}/room_topic_updated`);
    expect((await minh.current()).data.room.end_at! * 1000 - Date.now()).toBeLessThan(1000);
    const closed = await minh.hears(`room/${room}/room_closed`);
    expect(closed).toMatchObject({ reason_code: 'time_up', need_rate_mod: { id: TEACHER } });
  });

  it('everybody’s stickers are seen, and what is sent again because its answer was lost counts once', async () => {
    await minh.teacher({ do: 'sticker', id: 201 });
    expect(await minh.hears(`chat/room/${room}/emotion`)).toMatchObject({ sender: { id: TEACHER }, emotion_id: 201 });
    await minh.post('/v1.1/chat/emotions', { room_id: room, emotion_id: 105, nonce: '1' });
    const [first, again, other] = [await say('1'), await say('1'), await say('2')];
    expect(again.data).toEqual(first.data);
    expect(other.data.sequence).toBe(2);
    await expect.poll(() => countOf('chat_message')).toBe(2);
    expect(await minh.hears(`chat/room/${room}/emotion`)).toMatchObject({ sender: { id: minh.id }, emotion_id: 105 });

    await minh.teacher({ do: 'close' });
    const rate = (score: number) =>
      minh.post('/v1.2/rating/moderator', { room_id: room, moderator_id: TEACHER, score, comments: [] });
    expect(await rate(5)).toEqual(await rate(5));
    expect((await rate(5)).error_code).toBe(0);
  });
});

it.each([
  ['no_assign_mod', 'No teacher'],
  ['pending_timeup', 'busy'],
  ['mod_out', 'connection'],
])('a room that closes with %s before the teacher has come tells why, and asks for no rating', async (code, text) => {
  await minh.teacher({ do: 'close', reason_code: code });
  const closed = await minh.hears(`room/${room}/room_closed`);
  expect(closed).toMatchObject({ reason_code: code, reason: { en: expect.stringContaining(text) } });
  expect(closed).not.toHaveProperty('need_rate_mod');
});

it.each([
  ['review', { rating_type: 5, level: 2401 }],
  ['level', { level_up_action: 2, level: 2801 }],
])('a %s comes as a popup that leads to its page, also after the lesson', async (what, level_up) => {
  await minh.teacher({ do: 'close' });
  await minh.teacher({ do: what, learner: minh.id });
  await minh.hears(`global/user/${minh.id}/received_popup`);
  const { data: popups } = await minh.get<UserPopup[]>('/v1.1/user/popups');
  expect(popups).toMatchObject([{ data: { level_up } }]);
  expect((await minh.get<{ level: number }>('/v1.2/users/me')).data.level).toBe(level_up.level);
  const id = popups[0]?.data?.level_up?.level_history_id;
  const { data: page } = await minh.get<EmbeddedPage>(`/v1.2/rating/user-level-histories/${id}`);
  expect(await (await fetch(page.embed_url)).text()).toContain('out of 5');
});
