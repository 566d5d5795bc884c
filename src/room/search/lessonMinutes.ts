const USUAL = 25;

/** How long a lesson lasts, by the service's configuration. */
export const lessonMinutes = (configured: string | undefined): number => Number.parseInt(configured ?? '', 10) || USUAL;
