/** Under construction. */
export function OutlineLabel(_props: { size: number; color?: string }) {
  return null;
}
