/*
 * Builds the text for somebody who has started the service by hand: the practice sign-ins split by
 * kind of learner, the teacher's address and, where phones are served, one build command for each
 * network address.
 */
import { networkAddresses, servesPhones } from './network.ts';
import { ENTRIES, PRACTICE_PASSWORD } from './world/practiceEntries.ts';

/**
 * An @ in the sign-in puts an entry among the learners from abroad.
 */
const rows = (abroad: boolean) =>
  ENTRIES.filter(({ signIn }) => signIn.includes('@') === abroad).map(
    ({ signIn, record }) => `  ${signIn.padEnd(20)} ${record.name}`,
  );

function forPhones(url: string): string[] {
  if (!servesPhones()) return [];
  const places = networkAddresses().map(({ network, address }) => {
    // Only the host name is exchanged, and origin drops the path, so the command keeps the scheme
    // and port of the given url.
    const { origin } = Object.assign(new URL(url), { hostname: address });
    return `  ${network}  EXPO_PUBLIC_LOCAL_SERVICE=${origin} npm run android`;
  });
  if (places.length === 0)
    return ['', 'No phone can reach this machine: it is in no network. Join one, and start again.'];
  return [
    '',
    "Everybody in your network can reach this service. Build the phone app, android or ios, for the phone's network:",
    ...places,
  ];
}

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
    ...forPhones(url),
  ].join('\n');
