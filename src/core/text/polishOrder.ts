/** Compares texts in the order of a Polish dictionary. */
export const polishOrder = (one: string, other: string): number => one.localeCompare(other, "pl");
