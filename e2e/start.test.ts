import { Phone } from './phone/Phone.ts';
import { expect, test } from './test.ts';

async function signIn({ screen }: Phone, learner = '0900000001'): Promise<void> {
  await expect.poll(() => screen.press('Already a member? Log in')).toBe(true);
  await expect.poll(screen.texts).toContain('Forgot password?');
  screen.type(learner, 'tavo-practice');
  await expect.poll(() => screen.press('Login')).toBe(true);
}

for (const hasVendors of [true, false]) {
  const build = `built ${hasVendors ? 'with' : 'without'} the vendors' settings`;
  test(`the Android app, ${build}, signs a learner in, rings and takes her into the lesson`, async ({ service }) => {
    const phone = new Phone(service.url, hasVendors);
    phone.start();
    await service.control('teacher', { do: 'offer', learner: '0900000001' });
    await signIn(phone);

    await expect.poll(() => phone.answerNotification('answer')).toBe(true);
    await expect.poll(phone.screen.texts).toContain('My morning routine');
    await expect.poll(() => phone.voice.join()).toContain('joinChannel');
    expect(phone.errors).toEqual([]);
  });
}

test('the Android app leads from the courses to what can be done with a lesson', async ({ service }) => {
  const phone = new Phone(service.url, true);
  const { screen } = phone;
  phone.start();
  await signIn(phone);
  await expect.poll(() => screen.press('Everyday EnglishContinue')).toBe(true);
  await expect.poll(() => screen.press('Asking for directions')).toBe(true);
  await expect.poll(() => screen.press('Preview')).toBe(true);
  await expect.poll(screen.texts).toContain('Learning objectives');
  expect(phone.errors).toEqual([]);
});

/** A card can be pressed by its word only while it shows its front. */
const CARD = 'luggage/ˈlʌɡɪdʒ/';

const WAYS = {
  'through the word book to its cards': [
    ['See more', 'Saved', 'Practice', 'Learn vocabulary', CARD, 'Remembered this word', CARD],
    '1/20',
  ],
  'through the word book to a question': [['See more', 'Saved', 'Practice', 'Review'], '1/10'],
  'from a topic to the first verdict of its quiz': [['Start Quiz', 'luggage', 'Kiểm tra'], 'Correct'],
} as const;

for (const [way, [buttons, end]] of Object.entries(WAYS)) {
  test(`the Android app leads ${way}`, async ({ service }) => {
    const phone = new Phone(service.url, true);
    phone.start();
    await signIn(phone, '0900000004');
    for (const button of buttons) await expect.poll(() => phone.screen.press(button)).toBe(true);
    await expect.poll(phone.screen.texts).toContain(end);
    expect(phone.errors).toEqual([]);
  });
}

test('the Android app leads into a group room, where an invitation to speak is answered', async ({ service }) => {
  const phone = new Phone(service.url, true);
  const { screen } = phone;
  phone.start();
  await signIn(phone, '0900000004');
  for (const button of ['See more', 'Group Talk', 'Join']) await expect.poll(() => screen.press(button)).toBe(true);
  await expect.poll(screen.texts).toContain('Listenner (5)');
  const inRoom = (learner: string, path: string) =>
    service.control('as', {
      learner,
      method: 'POST',
      path: `/v1.2/community-rooms/${path}`,
      body: { community_room_id: '5f0000000000000600000000', target_user_id: 1004 },
    });
  await inRoom('0900000004', 'raise-hands/create');
  await inRoom('Camille', 'speaking-invitations/create');
  await expect.poll(() => screen.press('Agree')).toBe(true);
  await expect.poll(screen.texts).toContain('Listenner (4)');
  expect(phone.errors).toEqual([]);
});
