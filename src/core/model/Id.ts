/** Opaque: compared, sent back as it came and never reckoned with. Ids out of links are text. */
export type Id = string | number;
