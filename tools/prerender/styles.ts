/** Maps each style file to its content, in the order in which the styles apply. */
export const styles = new Map<string, string>();
