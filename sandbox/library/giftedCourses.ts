/**
 * Holds the gift courses as plain data under string keys and builds the menu entry for one of
 * them. The key has two uses: it selects the record and it ends the path of the page, so a renamed
 * key also moves the page. For 'hotel', giftedPage gives the name 'English at the reception' and
 * the path /pages/gifted/hotel. A key that is not in the table does not throw: the name is then
 * empty, while the path is still built from the key.
 */
interface GiftedCourse {
  name: string;
  about: string;
  /**
   * Pairs in reading order, the title first. Both halves are strings, so the type check does not
   * notice when they are swapped.
   */
  chapters: [title: string, text: string][];
}

/** Small courses that learners get as a present, by the last part of their address. */
export const GIFTED_COURSES: Record<string, GiftedCourse> = {
  interviews: {
    name: 'English for job interviews',
    about: 'Three short chapters, a gift from us.',
    chapters: [
      ['Tell them who you are', 'Name, work, one thing that you are proud of. Two minutes are enough.'],
      ['Give an example', 'What happened, what you did, how it ended.'],
      ['Ask a question', '"What does a good first month look like?" is a good one.'],
    ],
  },
  emails: {
    name: 'E-mails that people answer',
    about: 'Short, friendly, and with one question only.',
    chapters: [
      ['The first line', 'Say why you write. The weather can wait.'],
      ['One question', 'Two questions get one answer. Send two e-mails.'],
      ['The end', '"Thank you, and talk soon" is warmer than "Best regards".'],
    ],
  },
  meetings: {
    name: 'Speaking up in meetings',
    about: 'You know the answer. Here is how to get the floor.',
    chapters: [
      ['Get in', '"Can I add something here?" works in every room.'],
      ['Buy time', '"Let me think about that for a second." Nobody will count.'],
      ['Disagree kindly', '"I see it a little differently" opens more doors than "No".'],
    ],
  },
  hotel: {
    name: 'English at the reception',
    about: 'For everybody who welcomes guests.',
    chapters: [
      ['Welcome', '"How was your journey?" comes before the passport.'],
      ['Something is broken', '"I am sorry about that. I will send somebody up right away."'],
      ['Goodbye', 'Ask what they liked best. You will hear new words every day.'],
    ],
  },
};

/** A course's page, as the menu of the learners who have it names it. */
export const giftedPage = (key: string) => ({
  name: GIFTED_COURSES[key]?.name ?? '',
  embed_url: `/pages/gifted/${key}`,
});
