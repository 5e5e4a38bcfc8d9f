/** The order of the texts in the Polish catalogue. */
export const polishOrder = new Intl.Collator("pl").compare;
