/** The kinds of teachers, as the service counts them. */
export const TeacherTab = { NATIVE: 2, PHILIPPINES: 1 } as const;
export type TeacherTab = (typeof TeacherTab)[keyof typeof TeacherTab];
