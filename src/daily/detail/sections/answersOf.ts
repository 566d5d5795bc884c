import type { TopicOutline } from '@/core/model/topicRecords';

interface Answer {
  text: string;
  /** Address of the recording, if somebody has read it out. */
  audio?: string | null;
}

type Answers = Pick<TopicOutline, 'answer_1' | 'answer_2' | 'answer_1_audio' | 'answer_2_audio'>;

/** All that can be answered to a question, with the recording at the same place. */
export const answersOf = ({ answer_1, answer_2, answer_1_audio, answer_2_audio }: Answers): Answer[] => [
  ...answer_1.map((text, place) => ({ text, audio: answer_1_audio[place] })),
  ...answer_2.map((text, place) => ({ text, audio: answer_2_audio[place] })),
];
