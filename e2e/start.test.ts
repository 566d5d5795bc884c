/*
 * Leads the Android app from the sign-in to places deep inside it, by pressing buttons by their
 * names and reading the texts on the screen. Both are polled, because a screen may still be on its
 * way when the next step is due.
 */
import { signIn } from './phone/signIn.ts';
import { expect, test } from './phone/test.ts';

/** A card can be pressed by its word only while it shows its front. */
const CARD = 'luggage/ˈlʌɡɪdʒ/';

/**
 * Each way holds the learner, the buttons in the order of pressing, and a text that shows the goal
 * was reached.
 */
const WAYS = {
  'from the courses to what can be done with a lesson': [
    '0900000001',
    ['Everyday English2/8Continue', 'Asking for directions', 'Preview'],
    'Learning objectives',
  ],
  'through the word book to its cards': [
    '0900000004',
    ['See more', 'Saved', 'Practice', 'Learn vocabulary', CARD, 'Remembered this word', CARD],
    '1/20',
  ],
  'through the word book to a question': ['0900000004', ['See more', 'Saved', 'Practice', 'Review'], '1/10'],
  'from a topic to the first verdict of its quiz': ['0900000004', ['Start Quiz', 'luggage', 'Kiểm tra'], 'Correct'],
} as const;

for (const [way, [learner, buttons, end]] of Object.entries(WAYS)) {
  test(`the Android app leads ${way}`, async ({ phone }) => {
    await signIn(phone, learner);
    // A press that finds nothing is tried again until it succeeds, and only then comes the next
    // button.
    for (const button of buttons) await expect.poll(() => phone.press(button)).toBe(true);
    await expect.poll(phone.texts).toContain(end);
  });
}

test('an invitation to speak is answered in a group room of the Android app', async ({ phone, service }) => {
  await signIn(phone, '0900000004');
  for (const button of ['See more', 'Group Talk', 'Join']) await expect.poll(() => phone.press(button)).toBe(true);
  await expect.poll(phone.texts).toContain('Listenner (5)');
  // Acts at the service in the name of a learner, so the other side of the room needs no second
  // phone.
  const inRoom = (learner: string, path: string) =>
    service.control('as', {
      learner,
      method: 'POST',
      path: `/v1.2/community-rooms/${path}`,
      body: { community_room_id: '5f0000000000000600000000', target_user_id: 1004 },
    });
  // The hand goes up first and the invitation answers it. Agreeing turns a listener into a
  // speaker, so the count falls from 5 to 4.
  await inRoom('0900000004', 'raise-hands/create');
  await inRoom('Camille', 'speaking-invitations/create');
  await expect.poll(() => phone.press('Agree')).toBe(true);
  await expect.poll(phone.texts).toContain('Listenner (4)');
});

test('the first press after the password opens a locked group room of the Android app', async ({ phone }) => {
  await signIn(phone, '0900000004');
  const room = 'Join: Job interview practice, small group (Password)';
  for (const button of ['See more', 'Group Talk', room]) await expect.poll(() => phone.press(button)).toBe(true);
  await expect.poll(phone.texts).toContain('Enter password to join');
  phone.type('tavo');
  await expect.poll(phone.texts).toContain('tavo Join room');
  // Pressed once and not polled, unlike the buttons before: a first press that only closed the
  // keyboard would leave the room shut.
  phone.press('Join room');
  await expect.poll(phone.texts).toContain('Listenner');
});
