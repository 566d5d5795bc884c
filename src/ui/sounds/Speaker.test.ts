import { expect, test, vi } from 'vitest';

import { later } from '@/core/testing/later';

import { Speaker } from './Speaker';

type Status = { playing: boolean; currentTime: number; error: string | null };

function makeSpeaker() {
  const tell = vi.fn();
  const players: ReturnType<typeof makePlayer>[] = [];
  const makePlayer = (uri: string) => {
    let heard: (status: Status) => void = () => undefined;
    return {
      uri,
      play: vi.fn(),
      remove: vi.fn(),
      seekTo: vi.fn(async () => undefined),
      addListener: (_event: string, listener: typeof heard) => {
        heard = listener;
      },
      report: (status: Partial<Status>) => heard({ playing: false, currentTime: 0, error: null, ...status }),
    };
  };
  const speaker = new Speaker((uri) => {
    const player = makePlayer(uri);
    players.push(player);
    return player as never;
  }, tell);
  return { speaker, players, tell };
}

test('the recording asked for last is heard, and late news of the one before changes nothing', async () => {
  const { speaker, players } = makeSpeaker();
  await speaker.play('apple');
  await speaker.play('pear');
  expect(players[0]?.remove).toHaveBeenCalledTimes(1);
  players[0]?.report({ playing: false, currentTime: 1 });
  players[0]?.report({ error: 'gone' });
  expect(speaker.current.get()).toBe('pear');
  expect(players[1]?.play).toHaveBeenCalledTimes(1);
});

test('one that has ended starts again from its beginning, but not over another one', async () => {
  const { speaker, players } = makeSpeaker();
  await speaker.play('apple');
  players[0]?.report({ playing: false, currentTime: 0 });
  await speaker.play('apple');
  expect(players[0]?.play, 'while it is being fetched').toHaveBeenCalledTimes(1);
  players[0]?.report({ playing: false, currentTime: 1.2 });
  expect(speaker.current.get()).toBeUndefined();

  await speaker.play('apple');
  expect(players[0]?.seekTo).toHaveBeenCalledWith(0);
  expect(players[0]?.play).toHaveBeenCalledTimes(2);
  players[0]?.report({ playing: false, currentTime: 1.2 });

  const rewound = later<undefined>();
  players[0]?.seekTo.mockReturnValueOnce(rewound.promise);
  const again = speaker.play('apple');
  await speaker.play('pear');
  rewound.give(undefined);
  await again;
  expect(players[0]?.play).toHaveBeenCalledTimes(2);
  expect(players).toHaveLength(2);
});

test('a recording that can not be had is told once, and the next press tries again', async () => {
  const { speaker, players, tell } = makeSpeaker();
  await speaker.play('apple');
  players[0]?.report({ error: 'no network' });
  players[0]?.report({ error: 'no network' });
  expect(tell).toHaveBeenCalledTimes(1);
  expect(speaker.current.get()).toBeUndefined();
  await speaker.play('apple');
  expect(players[1]?.play).toHaveBeenCalledTimes(1);
});

test('whoever asked can stop it, also on its way, and nobody else', async () => {
  const { speaker, players, tell } = makeSpeaker();
  await speaker.play('apple', 'question');
  speaker.stop('answer');
  expect(speaker.current.get()).toBe('question');
  speaker.stop('question');
  expect(players[0]?.remove).toHaveBeenCalledTimes(1);
  players[0]?.report({ playing: true, currentTime: 0.1 });
  expect(speaker.current.get()).toBeUndefined();

  await speaker.play('apple', 'question');
  players[1]?.report({ playing: true, currentTime: 0.5 });
  const rewound = later<undefined>();
  players[1]?.seekTo.mockReturnValueOnce(rewound.promise);
  const again = speaker.play('apple', 'answer');
  players[1]?.report({ playing: true, currentTime: 0.1 });
  expect(speaker.current.get(), 'the same recording, asked for elsewhere').toBe('answer');
  speaker.stop('answer');
  rewound.give(undefined);
  await again;
  expect(players[1]?.play).toHaveBeenCalledTimes(1);
  expect(tell).not.toHaveBeenCalled();
});
