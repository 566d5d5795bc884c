/*
 * Keeps the messages that a learner saves, as notes in the learner's own list. A note either
 * belongs to a room and gathers everything saved there under one header, or stands alone with a
 * single message. Saving moves the note to the front of the list, while editing and deleting work
 * on it where it is. Notes and their contents are live objects, compared by identity, so they must
 * not be copied on the way.
 */
import { randomUUID } from 'node:crypto';

import { SaveMessageType } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { SavedNote } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { lessonHeader } from '../world/savedNotes.ts';
import { seconds } from '../world/world.ts';

/** What a lesson is about and with whom, whether it is over or goes on. */
function planOf({ world, me }: Call, roomId: string): { topicId?: number; teacherId?: number } {
  // Finished lessons are looked at first, then the rooms. A room counts only if the caller is its
  // learner; otherwise the empty object reveals neither its topic nor its teacher.
  const lesson = me.lessons.find((item) => item.roomId === roomId);
  if (lesson) return { topicId: lesson.topicId, teacherId: lesson.moderatorId };
  const room = world.rooms.all.find(({ record }) => record.id === roomId);
  return room?.learnerId === me.record.id ? { topicId: room.plan.topic.id, teacherId: room.plan.teacher.id } : {};
}

/** What stands above a note: the lesson, or the group room with its host. */
function headerOf(call: Call, roomId: string) {
  const { topicId, teacherId } = planOf(call, roomId);
  const room = call.world.communityRooms.all.find(({ id }) => id === roomId);
  if (!room) return lessonHeader(topicId, teacherId);
  // A group room has a host instead of a teacher, so only the picture is taken from the topic. The
  // host's avatar stands in when there is none.
  const { topic_image } = lessonHeader(room.topic_id ?? undefined);
  return {
    topic_title: room.topic_title,
    topic_image: topic_image || room.owner_avatar,
    moderator_name: room.owner_name,
    moderator_avatar: room.owner_avatar,
  };
}

/** A room's saved messages stand in one note, with what they come from. */
function roomNote(call: Call, roomId: string): SavedNote {
  // A known note is changed in place and returned as the same object, which save relies on. A new
  // one starts with time 0 and is in no list until save stamps it and puts it there.
  const known = call.me.notes.find((note) => note.room_id === roomId);
  const note = known ?? { id: call.world.newId(), type: SaveMessageType.ROOM, updated_at: 0, contents: [] };
  // The topic can change while the lesson goes on.
  return Object.assign(note, { room_id: roomId, ...headerOf(call, roomId) });
}

function save(call: Call): SavedNote {
  const content = call.text('content', 5000);
  const roomId = call.note('room_id');
  // The id sent by the app lets a repeated request be recognised: in a room's note the same
  // message is not added twice. Without an id each request makes a new entry.
  const message_id = call.note('message_id') || randomUUID();
  const note = roomId
    ? roomNote(call, roomId)
    : { id: call.world.newId(), type: SaveMessageType.CUSTOM, updated_at: 0, contents: [] };
  if (!note.contents.some((item) => item.message_id === message_id)) note.contents.push({ message_id, content });
  note.updated_at = seconds();
  // Taking the note out before putting it in front moves a known note instead of doubling it; a
  // new one is simply added.
  call.me.notes = [note, ...call.me.notes.filter((item) => item !== note)];
  return note;
}

function entry(call: Call) {
  const note = call.me.notes.find(({ id }) => id === call.id());
  // What is returned is the entry inside the note, so assigning to it is enough to change the
  // note.
  const content = note?.contents.find(({ message_id }) => message_id === call.params.message);
  if (!note || !content) throw notFound('This note does not exist any more.', ERROR_CODE.SAVE_MESSAGE_NOT_FOUND);
  return { note, content };
}

export const noteRoutes: Routes = {
  /** The notes and their cursor lie together inside the reply's data. */
  'GET /v1.2/users/save-messages': (call) => {
    const { data, meta } = paged(call, call.me.notes, 10, ({ id }) => id).envelope;
    return { data, meta };
  },
  'GET /v1.2/users/save-messages/:room': ({ me, params }) => me.notes.filter(({ room_id }) => room_id === params.room),
  'POST /v1.2/users/save-messages': save,
  'PUT /v1.2/users/save-messages/:id/:message': (call) => {
    const { note, content } = entry(call);
    content.content = call.text('content', 5000);
    note.updated_at = seconds();
    return note;
  },
  'DELETE /v1.2/users/save-messages/:id/:message': (call) => {
    const { note, content } = entry(call);
    note.contents = note.contents.filter((item) => item !== content);
    // With its last message the note goes, too. The answer still shows it, now with empty
    // contents.
    if (note.contents.length === 0) call.me.notes = call.me.notes.filter((item) => item !== note);
    return note;
  },
};
