/** A line of three hyphens between two others begins a new slide, with or without blanks around it. */
const separator = /\n\s*-{3}\s*\n/;

/** The slides of a material. */
export const cutSlides = (content: string): string[] => content.split(separator);
