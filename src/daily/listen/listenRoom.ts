import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

/** The topic whose recorded lessons are on show above everything else. */
export const listenedTopic = new State<{ topicID: Id; title: string } | undefined>(undefined);

const operations = { open: (topicID: Id, title = '') => listenedTopic.set({ topicID, title }) };

/** Opens, from any screen, the lessons that learners took on a topic. */
export const useListenRoomModal = () => operations;
