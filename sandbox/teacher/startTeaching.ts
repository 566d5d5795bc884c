import type { Routes } from '../http/routes.ts';
import { AutomaticTeacher } from '../rooms/automaticTeacher.ts';
import { keepBooks } from '../rooms/bookkeeping.ts';
import type { World } from '../world/world.ts';
import { Desk } from './desk.ts';
import { teacherControl } from './teacherControl.ts';

/** Puts teachers into the world: the automatic one, and the persons at teachers' pages, who come first. */
export function startTeaching(world: World): { desk: Desk; controls: Routes } {
  keepBooks(world);
  const desk = new Desk(world.rooms, world.events);
  const automatic = new AutomaticTeacher(world.rooms, () => desk.isSomebodyThere());
  desk.onEmpty = () => automatic.lookAround();
  return { desk, controls: { 'POST /sandbox/teacher': teacherControl(desk, automatic) } };
}
