/** The speakers, the host's picture above them. */
export function VideoTrackUser() {
  return null;
}
