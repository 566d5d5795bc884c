import type { ModeratorDetail, ModeratorSummary } from '../../src/core/model/records.ts';
import { COUNTRIES } from '../world/countries.ts';
import { ON_LEAVE_TEXTS, TEACHER_TEXTS } from './teacherTexts.ts';

export const NATIVE = 2;
export const PHILIPPINE = 1;

const OFFLINE = 3;
/** 1 available, 2 busy, 3 offline; the same at every start. */
const STATUSES = [1, 1, 1, 2, 1, 1, 3, 1, 1, 2, 1, 1, 3, 1, 1, 1, 3, 1, 2, 1, 1, 2, 3, 3, 1, 3];
/** How many certificates each teacher shows, in turn. */
const CERTIFICATES = [3, 1, 2, 4, 0];
/** So many have introduced themselves in a video: all but one native speaker and one Filipino, at the end of the lists. */
const INTRODUCED = 24;

const read = (texts: string, firstId: number, statuses: number[]): ModeratorDetail[] =>
  texts
    .trim()
    .split('\n')
    .map((line, at) => {
      const [name = '', country = '', gender, age, since, rating, votes, hobbies = '', about_me = ''] = line
        .split('|')
        .map((cell) => cell.trim());
      const home = COUNTRIES.find(({ code }) => code === country);
      const id = firstId + at;
      return {
        id,
        name,
        avatar: `/images/teachers/${id}.svg`,
        country,
        country_name: home?.name ?? '',
        country_emoji: home?.emoji ?? '',
        status: statuses[at] ?? OFFLINE,
        online_status: (statuses[at] ?? OFFLINE) === OFFLINE ? 0 : 1,
        original_type: country === 'PH' ? PHILIPPINE : NATIVE,
        rating_score: Number(rating),
        vote_count: Number(votes),
        gender: Number(gender),
        age: Number(age),
        hobbies,
        about_me,
        certificates: Array.from({ length: CERTIFICATES[at % CERTIFICATES.length] ?? 1 }, (_, number) => ({
          url: `/images/certificates/${id}-${number}.svg`,
        })),
        ...(at < INTRODUCED && { intro_video: `/pages/video?v=${id}` }),
        exp_jobs: [{ start_time: Number(since) }],
      };
    });

export const TEACHERS = read(TEACHER_TEXTS, 501, STATUSES);
/** They take a break: learners still find them in their own lists, but nobody can book them now. */
export const TEACHERS_ON_LEAVE = read(ON_LEAVE_TEXTS, 601, []);

const teachersById = new Map([...TEACHERS, ...TEACHERS_ON_LEAVE].map((teacher) => [teacher.id, teacher]));
export const teacherById = (id: number) => teachersById.get(id);

/** Those whom the learners of this world have met so far. */
const KNOWN_TEACHERS = 14;
export const knownTeacher = (index: number) => 501 + (index % KNOWN_TEACHERS);

export const summaryOf = (teacher: ModeratorDetail): ModeratorSummary => ({
  id: teacher.id,
  name: teacher.name,
  avatar: teacher.avatar,
  country: teacher.country,
  status: teacher.status,
  online_status: teacher.online_status,
  original_type: teacher.original_type,
  intro_video: teacher.intro_video,
  rating_score: teacher.rating_score,
  vote_count: teacher.vote_count,
});
