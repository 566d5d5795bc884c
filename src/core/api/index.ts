import { noVersion, region, v1, v2 } from '../http';
import { auth } from './auth';
import { chat } from './chat';
import { common } from './common';
import { configurations } from './configurations';
import { groupTalk } from './groupTalk';
import { history } from './history';
import { mod } from './mod';
import { notification } from './notification';
import { parent } from './parent';
import { payment } from './payment';
import { popup } from './popup';
import { push } from './push';
import { quiz } from './quiz';
import { relation } from './relation';
import { roadmap } from './roadmap';
import { room } from './room';
import { topicRegistration } from './topicRegistration';
import { topics } from './topics';
import { tutorial } from './tutorial';
import { upload } from './upload';
import { user } from './user';
import { vocabulary } from './vocabulary';

/** Everything that the service can be asked, by group: one operation an endpoint, each resolving to the whole reply. */
export const api = {
  notification,
  client: { v1, v2, noVersion, region },
  auth,
  user,
  parent,
  roadmap,
  configurations,
  upload,
  topics,
  room,
  chat,
  common,
  tutorial,
  push,
  topicRegistration,
  popup,
  history,
  quiz,
  payment,
  mod,
  relation,
  daily: {},
  vocabulary,
  groupTalk,
};
