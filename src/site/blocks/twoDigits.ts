/** Formats a number as the site numbers its steps: 01, 02 and so on. */
export const twoDigits = (number: number) => String(number).padStart(2, "0");
