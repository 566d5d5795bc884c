import type { GroupRoom } from '../world/communityRoom.ts';
import { isAttended } from '../world/keepCompany.ts';
import type { World } from '../world/world.ts';
import type { HummingMember } from './hummingMember.ts';

const EVERY_MS = 1000;

/** The voices of a room's first two speakers. They take turns: the pause after a tune is as long as the tune. */
const PITCHES = [1, 0.75];

/** Lets the other people be heard when they speak in the learners' group rooms. Returns what ends this. */
export function giveGroupVoices(world: World, origin: string): () => void {
  const voices = new Map<string, Promise<HummingMember>>();

  const isLearner = (id: number) => !world.accounts.played(id);

  function giveVoice(room: GroupRoom, member_id: number, at: number): Promise<HummingMember> {
    const token = world.mediaPasses.issue(room.id, member_id);
    const credential = { token, channel: room.id, member_id, role: 'user' };
    const manner = { pitch: PITCHES[at]!, startsAt: at / PITCHES.length, humsTo: isLearner };
    return import('./hummingMember.ts').then(({ HummingMember }) => new HummingMember(origin, credential, manner));
  }

  function follow(): void {
    const wanted = new Map<string, () => Promise<HummingMember>>();
    for (const room of world.communityRooms.all) {
      if (!world.isLively || !isAttended(world, room)) continue;
      const speakers = room.speakers.filter(({ user_id }) => !isLearner(user_id)).slice(0, PITCHES.length);
      speakers.forEach(({ user_id }, at) =>
        wanted.set([room.id, user_id, at].join(), () => giveVoice(room, user_id, at)),
      );
    }
    for (const [key, voice] of voices) {
      if (wanted.has(key)) continue;
      void voice.then((member) => member.close());
      voices.delete(key);
    }
    for (const [key, give] of wanted) if (!voices.has(key)) voices.set(key, give());
  }

  const timer = setInterval(follow, EVERY_MS).unref();
  return () => {
    clearInterval(timer);
    for (const voice of voices.values()) void voice.then((member) => member.close());
  };
}
