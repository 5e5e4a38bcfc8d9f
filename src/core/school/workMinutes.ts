/** The allowed duration of a material or an online exam, in minutes. */
export const workMinutes = { min: 5, max: 180 };
