import type { CourseSection } from './sectionsOf';

/** How many places side by side it takes. The course that the learner studies has a shelf for itself. */
export const placesOf = ({ kind, courses }: CourseSection, columns: number): number =>
  kind === 'ongoing' ? columns : Math.min(courses.length, columns);

/** Where there is room for several cards side by side, small levels share a shelf. */
export function shelvesOf(sections: readonly CourseSection[], columns: number): CourseSection[][] {
  const shelves: CourseSection[][] = [];
  let free = 0;
  for (const section of sections) {
    const places = placesOf(section, columns);
    if (places > free) {
      shelves.push([]);
      free = columns;
    }
    shelves.at(-1)?.push(section);
    free -= places;
  }
  return shelves;
}
