import { topicById } from '../library/library.ts';
import { layout, notice, safe } from './layout.ts';

/** The recorded classes have topics of their own, by the beginnings of their ids: free time, a holiday, greetings. */
const CLASS_TOPICS = Object.entries({ '64edb512': 12, '64edb4c0': 33, '64edb4': 51 });

/** What the two people of the recorded lesson talk about. */
export function collabDemo(query: URLSearchParams): string {
  const asked = query.get('topic_id') ?? '';
  const topic = topicById(CLASS_TOPICS.find(([start]) => asked.startsWith(start))?.[1] ?? Number(asked));
  if (!topic) return notice('Demo lesson', 'This topic does not exist any more.');
  const talk = topic.questions.map(
    ({ text, answers: [answer = ''] }) => `<p class="said">${safe(text)}</p><p class="said mine">${safe(answer)}</p>`,
  );
  return layout(
    topic.title,
    `<h1>${safe(topic.title)}</h1><p>${safe(topic.about)}</p>
<img class="wide" src="/images/topics/${topic.id}.svg" alt=""><h2>Let’s talk about it</h2>${talk.join('')}`,
  );
}
