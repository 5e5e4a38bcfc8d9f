/** The styles of a picture's parts by their files, in the order in which they apply. */
export const styles = new Map<string, string>();
