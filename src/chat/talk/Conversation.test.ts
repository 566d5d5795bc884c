import { beforeEach, expect, it, vi } from 'vitest';

import type { ServerChatMessage } from '@/core/model/socialRecords';
import { session } from '@/core/session/session';
import { later } from '@/core/testing/later';

import type { ChatViewMessage } from './ChatViewMessage';
import { Conversation, type TalkPage } from './Conversation';

const ME = 7;
const TEACHER = 501;

const said = (nonce: string, id = TEACHER): ServerChatMessage => ({
  id: `server ${nonce}`,
  nonce,
  sender: { id, name: '', avatar: '' },
  message: nonce,
  message_type: 0,
  sent_at: 1,
  sequence: 1,
});
const written = (text: string): ChatViewMessage => ({
  _id: text.trim(),
  user: { _id: ME, name: '', avatar: '' },
  text,
  createdAt: 1,
});
const page = (...nonces: string[]): TalkPage => ({
  messages: nonces.map((nonce) => said(nonce)),
  cursor: nonces.at(-1),
});

const load = vi.fn<(cursor?: string | number) => Promise<TalkPage>>();
const send = vi.fn<(message: ChatViewMessage) => Promise<unknown>>();
let chat: Conversation;

const texts = () => chat.messages.get().map(({ text }) => text);
const states = () =>
  chat.messages
    .get()
    .map(({ text, pending, sent, error }) => `${text} ${pending ? '…' : error ? '!' : sent ? '✓' : ''}`);
const arrive = (...messages: ServerChatMessage[]) => {
  messages.forEach(chat.receive);
  vi.runOnlyPendingTimers();
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  load.mockReset().mockResolvedValue(page('b', 'a'));
  send.mockReset().mockResolvedValue(undefined);
  chat = new Conversation({ load, send });
});

it('goes back page by page, and never shows a message twice', async () => {
  load.mockResolvedValueOnce(page('e', 'd')).mockResolvedValueOnce(page('d', 'c')).mockResolvedValueOnce(page());
  await chat.refresh();
  await Promise.all([chat.loadEarlier(), chat.loadEarlier()]);
  expect(texts()).toEqual(['e', 'd', 'c']);
  await chat.loadEarlier();
  await chat.loadEarlier();
  expect(load.mock.calls.map(([cursor]) => cursor)).toEqual([undefined, 'd', 'c']);
});

it('takes messages in by sender and nonce', async () => {
  await chat.refresh();
  await chat.send([written(' hi ')]);
  arrive(said('hi', ME), said('hi', TEACHER), said('hi', TEACHER), said('c'));
  expect(states()).toEqual(['c ', 'hi ', 'hi ✓', 'b ', 'a ']);
  expect(chat.messageCountBadge.get()).toBe(4);
});

it('keeps what is on its way, has failed or came meanwhile when the newest page arrives', async () => {
  send.mockRejectedValueOnce(new Error('offline')).mockReturnValueOnce(later().promise);
  await chat.send([written('failed')]);
  void chat.send([written('sending')]);
  const newest = later<TalkPage>();
  load.mockReturnValueOnce(newest.promise);
  const refreshed = chat.refresh();
  arrive(said('new'));
  newest.give(page('b', 'a'));
  await refreshed;
  expect(states()).toEqual(['new ', 'sending …', 'failed !', 'b ', 'a ']);
});

it('keeps earlier pages when the newest one comes again, unless too much has been written since', async () => {
  load.mockResolvedValueOnce(page('c', 'b')).mockResolvedValueOnce(page('a'));
  await chat.refresh();
  await chat.loadEarlier();
  load.mockResolvedValueOnce(page('d', 'c'));
  await chat.refresh();
  expect(texts()).toEqual(['d', 'c', 'b', 'a']);
  load.mockResolvedValueOnce(page('y', 'x'));
  await chat.refresh();
  expect(texts()).toEqual(['y', 'x']);
  await chat.loadEarlier();
  expect(load).toHaveBeenLastCalledWith('x');
});

it('keeps a message that gets through after the newest page was asked for', async () => {
  await chat.refresh();
  const [answer, newest] = [later(), later<TalkPage>()];
  send.mockReturnValueOnce(answer.promise);
  const sent = chat.send([written('hi')]);
  load.mockReturnValueOnce(newest.promise);
  const refreshed = chat.refresh();
  answer.give(undefined);
  await sent;
  newest.give(page('b', 'a'));
  await refreshed;
  expect(states()).toEqual(['hi ✓', 'b ', 'a ']);
});

it('goes back further after it was closed and opened, also when asked before the newest page is there', async () => {
  await chat.refresh();
  chat.rest();
  load.mockResolvedValueOnce(page('c', 'b')).mockResolvedValueOnce(page('a', '9'));
  void chat.refresh();
  expect(await chat.loadEarlier()).toBe(true);
  expect(texts()).toEqual(['c', 'b', 'a', '9']);
});

it('tells what became of a message, also of one sent while another was on its way', async () => {
  const [first, second] = [later(), later()];
  send.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise);
  const sent = [chat.send([written('one')]), chat.send([written('two')])];
  expect(states()).toEqual(['two …', 'one …']);
  // Nobody looks while the answers come.
  chat.rest();
  first.refuse(new Error('offline'));
  second.give(undefined);
  await Promise.all(sent);
  expect(states()).toEqual(['two ✓', 'one !']);
  await chat.resend(chat.messages.get()[1]!);
  expect(states()).toEqual(['two ✓', 'one ✓']);
});

it('sends in the order of writing, and nothing more once the learner has signed out', async () => {
  const answers = [later(), later()];
  answers.forEach(({ promise }) => send.mockReturnValueOnce(promise));
  const sent = ['one', 'two', 'three'].map((text) => chat.send([written(text)]));
  const posted = () => send.mock.calls.map(([{ text }]) => text);
  await Promise.resolve();
  expect(posted()).toEqual(['one']);
  answers[0]!.refuse(new Error('offline'));
  await sent[0];
  expect(posted()).toEqual(['one', 'two']);
  session.end();
  answers[1]!.give(undefined);
  await Promise.all(sent);
  expect(posted()).toEqual(['one', 'two']);
});

it('counts a message whose answer was lost as sent once it has come back', async () => {
  const answer = later();
  send.mockReturnValueOnce(answer.promise);
  const sent = chat.send([written('hi')]);
  arrive(said('hi', ME));
  answer.refuse(new Error('lost'));
  await sent;
  expect(states()).toEqual(['hi ✓']);
});

it('tells a talk without messages from one that could not be had', async () => {
  const beginnings = [chat.beginning.get()];
  chat.beginning.subscribe((beginning) => beginnings.push(beginning));
  const error = new Error('offline');
  load.mockRejectedValueOnce(error).mockResolvedValueOnce(page());
  for (let times = 0; times < 2; times++) await chat.refresh();
  load.mockRejectedValueOnce(new Error('offline'));
  await chat.refresh();
  expect(beginnings).toEqual(['loading', { error }, 'loading', 'loaded']);
});
