export type DemoLevel = 'beginner' | 'starter' | 'mover' | 'preinter';

/** The first lessons have a topic in the learner's language. */
type Topics = Partial<Record<string, string>> & { other: string };

interface DemoInfo {
  title: string;
  /** What the class talks about, with native teachers and with Filipino ones. */
  native: Topics;
  phi: Topics;
}

const GREETINGS = {
  native: { vi: '64edb403e0a8ddeeeb0d910c', th: '64edb43d3db3d7da990028f8', other: '64edb421ca2535c91c020043' },
  phi: { vi: '64edb421ca2535c91c020045', th: '64edb421ca2535c91c020046', other: '64edb421ca2535c91c020044' },
};

const LAST_VACATION = { other: '64edb4c00e08fe15ab0603ae' };

const ROOM_DEMO_INFOS: Record<DemoLevel, DemoInfo> = {
  beginner: { title: 'Greetings', ...GREETINGS },
  starter: { title: 'What animal is it?', ...GREETINGS },
  mover: { title: 'Where did you go on your last vacation?', native: LAST_VACATION, phi: LAST_VACATION },
  preinter: {
    title: 'What do you do in your leisure time?',
    native: { other: '64edb5120e08fe15ab0603bb' },
    phi: { other: '64edb5120e08fe15ab0603bc' },
  },
};

/** What the player shows beside the recordings. */
export function topicInfoOf(level: DemoLevel, isNative: boolean, language: string) {
  const { title, native, phi } = ROOM_DEMO_INFOS[level];
  const topics = isNative ? native : phi;
  return { topicID: topics[language] ?? topics.other, topicTitle: title };
}

/** The two recordings of a class: the teacher and the learner, each as the other one sees them. */
export function recordingsOf(level: DemoLevel, isNative: boolean) {
  const file = `${level}${isNative ? '' : '-p'}.mp4`;
  return { modFileName: `mod-${file}`, userFileName: `user-${file}` };
}
