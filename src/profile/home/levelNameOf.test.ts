import { expect, test } from 'vitest';

import { UserLevel, UserTempLevel } from '@/core/model/enums';

import { levelNameOf } from './levelNameOf';

const { TEST, BEGINNER, PREINTERMEDIATE } = UserLevel;

const find = (id?: number) =>
  [
    { id: TEST, name: 'Test lesson', topic_name: '', topic_level: -2 },
    { id: BEGINNER, name: 'Beginner', topic_name: '', topic_level: BEGINNER },
    { id: PREINTERMEDIATE, name: 'Pre-intermediate', topic_name: '', topic_level: PREINTERMEDIATE },
  ].find((level) => level.id === id);

test.each([
  ['a lesson has told', BEGINNER, UserTempLevel.MEDIUM, 'Beginner'],
  ['the learner has told, before any lesson', TEST, UserTempLevel.MEDIUM, 'Pre-intermediate'],
  ['nobody has told', TEST, null, 'N/A'],
  ['the service no longer has', 12, UserTempLevel.MEDIUM, ''],
])('a level that %s', (_, level, temp_level, name) => expect(levelNameOf({ level, temp_level }, find)).toBe(name));
