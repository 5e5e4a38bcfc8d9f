/**
 * A line of three hyphens between two other lines starts a new slide. Blanks around the hyphens are
 * allowed.
 */
const separator = /\n\s*-{3}\s*\n/;

export const splitIntoSlides = (content: string): string[] => content.split(separator);
