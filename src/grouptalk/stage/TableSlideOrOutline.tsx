/** What the room talks about. */
export function TableSlideOrOutline(_: { handleChangeTopic: () => void }) {
  return null;
}
