/*
 * Serves what learners read and change about themselves: profile, password, lesson settings,
 * language and the deletion of the account, plus the short public view of another learner. The
 * handlers work on `call.me`, the live learner, so an assignment to its record or settings takes
 * effect at once. They therefore check the fields first and write last, and a thrown refusal
 * leaves the learner unchanged. The route table at the end ties paths to these handlers and holds
 * the shortest ones itself.
 */
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { UserRecord } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { invalid, notFound, Refusal } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { GOALS, goalsOf } from '../library/goals.ts';
import { validPassword } from '../world/accounts.ts';
import { AUDIENCES } from '../world/configuration.ts';
import { COUNTRIES } from '../world/countries.ts';
import { answerGuide, GuideStatus } from '../world/guide.ts';
import type { Learner } from '../world/learner.ts';
import { missingInformation } from '../world/newLearner.ts';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;
/** A day that the calendar has, and that is over: "2001-02-29" and tomorrow are none. */
const isPastDay = (text: string) => {
  // Text that is no date parses to NaN, and the comparison on the next line is then false, so
  // toISOString never gets a value on which it would throw. Reading the day back catches dates
  // that a parser rolls over, and any spelling other than YYYY-MM-DD.
  const time = Date.parse(text);
  return time <= Date.now() && new Date(time).toISOString().slice(0, 10) === text;
};
/**
 * The keys are the fields that updateProfile copies into the record, the numbers the limits passed
 * on for them. A key added here becomes writable by the learner.
 */
const TEXTS = { name: 100, full_name: 200, bio: 2000, avatar: 2000 } as const;

/**
 * Null passes unchecked, so callers choose its meaning: the profile stores it, while the settings
 * keep their old value.
 */
const oneOf = (call: Call, name: string, allowed: readonly number[]): number | null => {
  const value = call.maybeWhole(name) ?? null;
  if (value !== null && !allowed.includes(value)) throw invalid(`This ${name.replaceAll('_', ' ')} is not known.`);
  return value;
};

function changedEmail(call: Call): string | null {
  const email = call.note('email', 200).trim().toLowerCase() || null;
  // The learner's own address must return before the lookup below, which would otherwise find this
  // very account and refuse it.
  if (email === call.me.record.email) return email;
  if (email && !EMAIL.test(email)) throw invalid('This e-mail address is not valid.');
  if (email && call.world.accounts.byEmail(email)) {
    throw new Refusal('This e-mail address belongs to another account.', ERROR_CODE.AUTH_ACCOUNT_EXISTS);
  }
  return email;
}

/** Reads everything before it changes anything, so a refusal leaves the record as it was. */
function updateProfile(call: Call) {
  const { body, me } = call;
  const changes: Partial<UserRecord> = {};
  for (const [name, longest] of Object.entries(TEXTS)) {
    // A field that is not sent stays as it is; one sent blank becomes null and so is cleared.
    if (name in body) Object.assign(changes, { [name]: call.note(name, longest).trim() || null });
  }
  // Only a learner who already has a name is refused a blank one.
  if ('name' in changes && !changes.name && me.record.name) throw invalid('Please tell us your name.');
  if ('email' in body) changes.email = changedEmail(call);
  if ('gender' in body) changes.gender = oneOf(call, 'gender', [0, 1, 2]);
  if ('audience_type' in body)
    changes.audience_type = oneOf(
      call,
      'audience_type',
      AUDIENCES.map(({ id }) => id),
    );
  if ('temp_level' in body) changes.temp_level = oneOf(call, 'temp_level', [1, 2, 3]) as UserRecord['temp_level'];
  // Tested by value, not by presence: an empty or null birthday is skipped and cannot clear the
  // stored one. The same holds for the nationality.
  if (body.birthday) {
    changes.birthday = call.text('birthday');
    if (!isPastDay(changes.birthday)) throw invalid('This date of birth is not valid.');
  }
  if (body.nationality) {
    const code = call.text('nationality');
    if (!COUNTRIES.some((country) => country.code === code)) throw invalid('This country is not known.');
    changes.nationality = code;
    // Nationality fills in the country only while there is none: a record with country VN keeps it
    // when the nationality becomes TH.
    changes.country = me.record.country ?? code;
  }
  if ('preference_hashtags' in body) {
    const ids = call.wholes('preference_hashtags');
    // An unknown id yields an empty list, which flatMap drops, so it is ignored and not refused.
    changes.preference_hashtags = ids.flatMap((id) => GOALS.find((goal) => goal.id === id) ?? []);
  }
  Object.assign(me.record, changes);
  return said('Your profile has been updated.', me.record);
}

function updatePassword(call: Call) {
  const current = call.typed('current_pass');
  if (call.me.password !== current) {
    throw new Refusal('The current password is not right.', ERROR_CODE.AUTH_REQUEST_PASSWORD_INVALID);
  }
  // The new password is checked before the assignment happens, so a throw there keeps the old one.
  call.me.password = validPassword(call.typed('new_pass'));
  return said('Your password has been changed.');
}

/**
 * Ids are positions counted from 1, and learners' settings store them. Reordering the texts would
 * change what is already chosen, so new ones belong at the end.
 */
const ROOM_NOTES = [
  'Please speak slowly',
  'Please correct every mistake',
  'Please correct only big mistakes',
  'Please use many pictures',
  'I would like to talk more than listen',
].map((content, at) => ({ id: at + 1, content }));

/**
 * Filtering the fixed list gives the notes in its order, each once, and leaves out stored ids that
 * it lacks.
 */
const settingsOf = ({ settings }: Learner) => ({
  public_histories: settings.publicHistories,
  room_notes: ROOM_NOTES.filter(({ id }) => settings.noteIds.includes(id)),
  user_note: settings.aboutStudent,
});

function updateSettings(call: Call) {
  const { settings } = call.me;
  const publicHistories = oneOf(call, 'public_histories', [1, 2]) ?? settings.publicHistories;
  const noteIds = 'room_note_ids' in call.body ? call.wholes('room_note_ids') : settings.noteIds;
  const aboutStudent = 'about_student' in call.body ? call.note('about_student', 1000).trim() : settings.aboutStudent;
  // All three values are ready by now, with the old one standing in for each that was not sent.
  Object.assign(settings, { publicHistories, noteIds, aboutStudent });
  return said('Your settings have been saved.', settingsOf(call.me));
}

/**
 * With `hidesLevel` the key `level` is absent altogether, not null.
 */
export const publicProfile = ({ record, hidesLevel }: Learner) => ({
  id: record.id,
  name: record.name ?? 'Learner',
  avatar: record.avatar ?? '',
  country: record.country ?? 'VN',
  ...(!hidesLevel && { level: record.level }),
  bio: record.bio ?? '',
});

export function personOf(call: Call, id: number): Learner {
  const person = call.world.accounts.learners.get(id);
  if (!person) throw notFound('This learner does not exist.', ERROR_CODE.USER_NOT_FOUND);
  return person;
}

/** The learner wants to know more before deciding how to learn. */
const CALL_ME = 2;

export const userRoutes: Routes = {
  'GET /v1.2/users/me': ({ me }) => me.record,
  'GET /v1.2/users/missing-information': ({ me }) => missingInformation(me),
  'GET /v1.2/users/preference-hashtags': (call) =>
    goalsOf(Number(call.query.temp_level)).map((goal) => ({
      ...goal,
      title: call.say(goal.title),
      description: call.say(goal.description),
    })),
  'GET /v1.2/users/setting': ({ me }) => settingsOf(me),
  'POST /v1.2/users/setting': updateSettings,
  'GET /v1.2/configurations/room-notes': () => ROOM_NOTES,
  'GET /v1.2/users/:id': (call) => publicProfile(personOf(call, call.id())),
  'PATCH /v1.2/users/update-profile': updateProfile,
  'POST /v1.2/users/update-password': updatePassword,
  'POST /v1.2/users/update-language': (call) => {
    const lang = call.text('lang');
    if (!['en', 'vi', 'th'].includes(lang)) throw invalid('This language is not known.');
    call.me.record.lang = lang;
  },
  'POST /v1.2/users/delete-identity': ({ me, world }) => {
    // The community room is left while the learner is still among the accounts; the remaining
    // steps need only the id.
    const room = world.communityRooms.of(me.record.id);
    if (room) world.communityRooms.leave(room, me, false);
    world.sessions.revoke(me.record.id);
    world.accounts.learners.delete(me.record.id);
    world.friendships.forget(me.record.id);
    world.chats.forget(me.record.id);
  },
  'POST /v1.2/users/update-demo-class': (call) => {
    // Another action changes nothing and is not refused.
    if (call.text('action') === 'register_guide_v2') answerGuide(call.world, call.me, GuideStatus.REGISTERED);
  },
  'POST /v1.2/users/update-learning-strategy': (call) => {
    if (call.whole('learning_strategy') === CALL_ME) answerGuide(call.world, call.me, GuideStatus.WILL_CALL);
  },
};
