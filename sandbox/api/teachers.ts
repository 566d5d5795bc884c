import { EFavoriteStatus } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { ModeratorDetail, ModeratorSuggestion } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { summaryOf, teacherById, TEACHERS, TEACHERS_ON_LEAVE } from '../library/teachers.ts';
import { favourite } from '../views/favourite.ts';
import { asSeconds } from '../world/bookings.ts';
import { freeSlots } from '../world/slots.ts';
import { findTopic } from './topics.ts';

export function findTeacher(id: number): ModeratorDetail {
  const teacher = teacherById(id);
  if (!teacher) throw notFound('This teacher does not exist.', ERROR_CODE.MODERATOR_NOT_FOUND);
  return teacher;
}

const byStatus = (a: ModeratorDetail, b: ModeratorDetail) => a.status - b.status || b.rating_score - a.rating_score;
const notBlocked = ({ me }: Call) =>
  TEACHERS.filter(({ id }) => favourite(me, id) !== EFavoriteStatus.BLOCK).sort(byStatus);

const suggestion = (call: Call, teacher: ModeratorDetail): ModeratorSuggestion => ({
  moderator_id: teacher.id,
  status: favourite(call.me, teacher.id),
  moderator_info: summaryOf(teacher),
  rating_score: teacher.rating_score,
  vote_count: teacher.vote_count,
  intro_video: teacher.intro_video,
});

const isFavourite = ({ me }: Call, { id }: ModeratorDetail) => favourite(me, id) === EFavoriteStatus.FAVORITE;
/** Those who stand below the favourites. */
const others = (call: Call) => notBlocked(call).filter((teacher) => !isFavourite(call, teacher));

function availableFor(call: Call) {
  findTopic(call.id('topic_id'));
  const favourites = notBlocked(call).filter((teacher) => isFavourite(call, teacher));
  return { favorite_moderators: favourites.map(summaryOf), other_moderators: others(call).map(summaryOf) };
}

function search(call: Call) {
  const startTime = call.maybeWhole('start_time');
  const types = call.body.mod_types === undefined ? undefined : call.wholes('mod_types');
  return others(call)
    .filter(({ original_type }) => !types?.length || types.includes(original_type))
    .filter(({ id }) => !startTime || freeSlots(call.world, id).includes(asSeconds(startTime)))
    .map(summaryOf);
}

/** How many learners like a teacher: the votes say how many there are besides those of this world. */
const stats = (call: Call, id: number) => ({
  moderator_id: id,
  favorite_status: favourite(call.me, id),
  user_favorite_count:
    Math.round(findTeacher(id).vote_count / 3) +
    [...call.world.accounts.learners.values()].filter((person) => favourite(person, id) === EFavoriteStatus.FAVORITE)
      .length,
});

const change = (status: EFavoriteStatus, message: string) => (call: Call) => {
  const { id } = findTeacher(call.whole('moderator_id'));
  call.me.teachers.set(id, status);
  return said(message, stats(call, id));
};

const withStatus = (status: EFavoriteStatus) => (call: Call) => {
  const chosen = [...TEACHERS, ...TEACHERS_ON_LEAVE].filter(({ id }) => favourite(call.me, id) === status);
  return paged(
    call,
    chosen.map((teacher) => suggestion(call, teacher)),
    20,
    ({ moderator_id }) => moderator_id,
  );
};

export const teacherRoutes: Routes = {
  'GET /v1.2/moderators/suggest': (call) => {
    const type = Number(call.query.type) || 0;
    const teachers = notBlocked(call).filter(({ original_type }) => !type || original_type === type);
    return paged(call, teachers.map(summaryOf), 10, ({ id }) => id);
  },
  'GET /v1.2/moderators/:id': (call) => findTeacher(call.id()),
  'GET /v1.2/topics/available-moderators': availableFor,
  'POST /v1.2/topics/available-moderators/search': search,
  'GET /v1.1/relation/moderators/suggest': (call) =>
    paged(
      call,
      notBlocked(call).map((teacher) => suggestion(call, teacher)),
      10,
      ({ moderator_id }) => moderator_id,
    ),
  'GET /v1.1/relation/moderators/:id/stats': (call) => stats(call, call.id()),
  'POST /v1.1/relation/moderators/list-status': (call) =>
    call.wholes('moderator_ids').map((id) => ({ moderator_id: id, status: favourite(call.me, id) })),
  'GET /v1.1/relation/favorite-moderator/list-favorite': withStatus(EFavoriteStatus.FAVORITE),
  'GET /v1.1/relation/favorite-moderator/list-block': withStatus(EFavoriteStatus.BLOCK),
  'POST /v1.1/relation/favorite-moderator/favorite': change(
    EFavoriteStatus.FAVORITE,
    'Added to your favourite teachers.',
  ),
  'POST /v1.1/relation/favorite-moderator/unfavorite': change(
    EFavoriteStatus.NONE,
    'Removed from your favourite teachers.',
  ),
  'POST /v1.1/relation/favorite-moderator/block': change(
    EFavoriteStatus.BLOCK,
    'You will not meet this teacher again.',
  ),
  'POST /v1.1/relation/favorite-moderator/unblock': change(EFavoriteStatus.NONE, 'You can meet this teacher again.'),
};
