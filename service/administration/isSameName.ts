const plain = (name: string) => name.trim().replace(/\s+/g, " ").toLocaleLowerCase("pl");

/** Whether people would read two names as the same: "2A" and "2a", "Jan  Nowak" and "Jan Nowak". */
export const isSameName = (one: string, other: string): boolean => plain(one) === plain(other);
