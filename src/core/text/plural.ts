/** The form of a noun for a number: 1 lekcja, 2 lekcje, 5 lekcji, 12 lekcji, 22 lekcje. */
export function plural(count: number, one: string, few: string, many: string): string {
  if (count === 1) return one;
  const lastTwoDigits = count % 100;
  const lastDigit = count % 10;
  return lastDigit >= 2 && lastDigit <= 4 && (lastTwoDigits < 12 || lastTwoDigits > 14)
    ? few
    : many;
}
