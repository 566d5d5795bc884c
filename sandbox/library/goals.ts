import type { Goal } from '../../src/core/model/records.ts';

const goal = (id: number, code: string, title: string, description: string): Goal => ({
  id,
  code,
  title,
  description,
  icon: `/images/goals/${code}.svg`,
});

export const GOALS: Goal[] = [
  goal(1, 'work', 'My job', 'Meetings, mails and phone calls'),
  goal(2, 'travel', 'Travel', 'Find your way anywhere'),
  goal(3, 'friends', 'Making friends', 'Easy talk with people from everywhere'),
  goal(4, 'exam', 'An exam', 'Speak with confidence when it counts'),
  goal(5, 'family', 'My children', 'Learn together with your family'),
  goal(6, 'fun', 'Just for fun', 'Films, songs and games'),
];
