const weights = [6, 5, 7, 2, 3, 4, 5, 6, 7];

/** Whether the text is a valid Polish tax number, with or without spaces and hyphens. */
export function isValidNip(text: string): boolean {
  const digits = text.replace(/[ -]/g, "");
  if (!/^\d{10}$/.test(digits) || /^(\d)\1+$/.test(digits)) return false;
  const sum = weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0);
  // No valid number has a remainder of 10, as that is not a digit.
  return sum % 11 === Number(digits[9]);
}
