const WATCHED = /^https?:\/\/[^?#]+\?(?:[^#]*&)?v=([^&#]+)/;

/** The video that an address of the video site names by its "v"; undefined when it names none. */
export const videoIdOf = (address: string | null | undefined): string | undefined => WATCHED.exec(address ?? '')?.[1];
