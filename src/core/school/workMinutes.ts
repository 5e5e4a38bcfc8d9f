/** The allowed duration of a lesson plan, a test or an exam, in minutes. */
export const workMinutes = { min: 5, max: 180 };
