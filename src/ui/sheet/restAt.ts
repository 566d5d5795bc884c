/** A sheet glides on as far as it would get in this time at the speed that it was let go with. */
const GLIDES_FOR_MS = 200;

/**
 * The place, of several, where a sheet comes to rest: the one nearest to where it would glide. `way` is how far it was
 * pulled down, `speed` is in points a millisecond.
 */
export function restAt(way: number, speed: number, places: readonly number[]): number {
  const aim = way + speed * GLIDES_FOR_MS;
  const distances = places.map((place) => Math.abs(place - aim));
  return distances.indexOf(Math.min(...distances));
}
