/** How many minutes a lesson's material, a test or an exam may take. */
export const workMinutes = { min: 5, max: 180 };
