import { topicById } from '../library/library.ts';
import { layout, notice, safe } from './layout.ts';

/** What the two people of the recorded lesson talk about. */
export function collabDemo(query: URLSearchParams): string {
  const topic = topicById(Number(query.get('topic_id')));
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
