/** "Anna" of "Anna Nowak", and of "Anna·Maria Nowak". */
export const firstName = (name: string): string => name.split(/[\s·]+/)[0]?.trim() ?? "";
