/** Fails when the device is refused or missing. */
export const openDevice = (constraints: MediaStreamConstraints): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia(constraints);
