/**
 * Maps each style file to its content, in the order in which the styles apply. The build plugin
 * `collectStyles` turns each imported style file into code that adds it here.
 */
export const styles = new Map<string, string>();
