/*
 * Holds the table of levels, each tied to a `UserLevel` value, and turns a level's id into its
 * name for display.
 */
import { UserLevel } from '../../src/core/model/enums.ts';
import type { Level } from '../../src/core/model/records.ts';

/**
 * The id doubles as `topic_level`, and the name as `topic_name` unless a third argument is given.
 * So the test level is "Test lesson" with the topic name "Test", while "Beginner" serves as both.
 */
const level = (id: number, name: string, topic_name = name): Level => ({ id, name, topic_name, topic_level: id });

export const LEVELS: Level[] = [
  level(UserLevel.TEST, 'Test lesson', 'Test'),
  level(UserLevel.UNQUALIFIED, 'Unqualified'),
  level(UserLevel.BEGINNER, 'Beginner'),
  level(UserLevel.ELEMENTARY, 'Elementary'),
  level(UserLevel.UPPER_ELEMENTARY, 'Upper elementary'),
  level(UserLevel.PREINTERMEDIATE, 'Pre-intermediate'),
  level(UserLevel.LOWERINTERMEDIATE, 'Lower intermediate'),
  level(UserLevel.INTERMEDIATE, 'Intermediate'),
  level(UserLevel.UPPERINTERMEDIATE, 'Upper intermediate'),
  level(UserLevel.PREADVANCED, 'Pre-advanced'),
  level(UserLevel.ADVANCED, 'Advanced'),
  level(UserLevel.MASTERY, 'Mastery'),
  level(UserLevel.KID_STARTER, 'Kids starter'),
  level(UserLevel.KID_UPPER_STARTER, 'Kids upper starter'),
  level(UserLevel.KID_MOVER, 'Kids mover'),
  level(UserLevel.KID_UPPERMOVER, 'Kids upper mover'),
  level(UserLevel.KID_FLYER, 'Kids flyer'),
  level(UserLevel.KID_UPPERFLYER, 'Kids upper flyer'),
  level(UserLevel.KID_ADVANCED, 'Kids advanced'),
];

/**
 * An id that isn't in the table gives an empty string, so callers needn't handle undefined.
 */
export const levelName = (id: number) => LEVELS.find((item) => item.id === id)?.name ?? '';
