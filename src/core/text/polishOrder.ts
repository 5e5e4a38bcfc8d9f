/** Compares texts as a Polish dictionary lists them. */
export const polishOrder = (one: string, other: string): number => one.localeCompare(other, "pl");
