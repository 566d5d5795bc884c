import { ENTRIES, PRACTICE_PASSWORD } from './world/practiceEntries.ts';

const rows = (abroad: boolean) =>
  ENTRIES.filter(({ signIn }) => signIn.includes('@') === abroad).map(
    ({ signIn, record }) => `  ${signIn.padEnd(20)} ${record.name}`,
  );

/** Who can sign in, and where: for people who start the service by hand. */
export const welcome = (url: string): string =>
  [
    '',
    `Learners from Vietnam open ${url}/home`,
    ...rows(false),
    '',
    `Learners from abroad open ${url}/abroad`,
    ...rows(true),
    '',
    `A person plays the teacher at ${url}/teacher; without one, teachers answer by themselves.`,
    `The learners' password is ${PRACTICE_PASSWORD}. Everybody else signs up; the confirmation code is always 123456.`,
  ].join('\n');
