/** A line of three hyphens between two others begins a new slide, with or without blanks around it. */
const separator = /\n\s*-{3}\s*\n/;

/** The slides of a material. The school's server cuts by the same rule: an index means one slide. */
export const cutSlides = (content: string): string[] => content.split(separator);
