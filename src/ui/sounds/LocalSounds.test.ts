import { expect, test, vi } from 'vitest';

import { LocalSounds } from './LocalSounds';

type Status = { didJustFinish: boolean; error: string | null };

function screen() {
  const players: { report: (status: Partial<Status>) => void; play: () => void; remove: () => void }[] = [];
  const sounds = new LocalSounds(() => {
    let listener: (status: Status) => void = () => undefined;
    const player = {
      loop: false,
      volume: 1,
      play: vi.fn(),
      remove: vi.fn(),
      addListener: (_event: string, heard: typeof listener) => {
        listener = heard;
      },
      report: (status: Partial<Status>) => listener({ didJustFinish: false, error: null, ...status }),
    };
    players.push(player);
    return player as never;
  });
  return { sounds, players };
}

test('two quick plays of one sound overlap, and each is released once', async () => {
  const { sounds, players } = screen();
  await sounds.play('correct');
  const second = await sounds.play('correct');
  players[0]?.report({ didJustFinish: true });
  second?.release();
  sounds.enter()();
  for (const { play, remove } of players) {
    expect(play).toHaveBeenCalledTimes(1);
    expect(remove).toHaveBeenCalledTimes(1);
  }
});

test('a looping sound plays on at its end; when the screen goes away it stops, and no other one begins', async () => {
  const { sounds, players } = screen();
  const leave = sounds.enter();
  await sounds.play('atmosphere', true, 0.15);
  players[0]?.report({ didJustFinish: true });
  expect(players[0]).toMatchObject({ loop: true, volume: 0.15 });
  expect(players[0]?.remove).not.toHaveBeenCalled();
  leave();
  expect(players[0]?.remove).toHaveBeenCalledTimes(1);
  expect(await sounds.play('correct')).toBeUndefined();
  expect(players).toHaveLength(1);
  sounds.enter();
  expect(await sounds.play('correct')).toBeDefined();
});

test('a sound that may not play is left out', async () => {
  const { sounds, players } = screen();
  await sounds.play('start');
  players[0]?.report({ error: 'NotAllowedError' });
  expect(players[0]?.remove).toHaveBeenCalledTimes(1);

  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const broken = new LocalSounds(() => {
    throw new Error('no such file');
  });
  expect(await broken.play('start')).toBeUndefined();
});
