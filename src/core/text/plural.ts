/** The form of a noun for a number: 1 lekcja, 2 lekcje, 5 lekcji, 12 lekcji, 22 lekcje. */
export function plural(count: number, one: string, few: string, many: string): string {
  if (count === 1) return one;
  const tens = count % 100;
  const units = count % 10;
  return units >= 2 && units <= 4 && (tens < 12 || tens > 14) ? few : many;
}
