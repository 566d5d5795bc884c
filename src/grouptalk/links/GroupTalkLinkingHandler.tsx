/** Follows links to group rooms. */
export function GroupTalkLinkingHandler() {
  return null;
}
