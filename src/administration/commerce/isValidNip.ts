const weights = [6, 5, 7, 2, 3, 4, 5, 6, 7];

/** Whether a Polish tax number is one, however it is grouped by spaces and hyphens. */
export function isValidNip(text: string): boolean {
  const digits = text.replace(/[ -]/g, "");
  if (!/^\d{10}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  const sum = weights.reduce((sum, weight, place) => sum + weight * Number(digits[place]), 0);
  // A remainder of 10 is no digit, so that no number ends in it.
  return sum % 11 === Number(digits[9]);
}
