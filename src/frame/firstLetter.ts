/** What a round avatar shows of a name. */
export const firstLetter = (name: string) => [...name.trim()][0];
