interface SlideParts {
  heading?: string;
  /** With the teacher's line breaks. */
  lines: string[];
}

/**
 * Separates a slide's heading from its text. The first line is a heading if it numbers the slide,
 * or if a blank line follows and it does not end like a sentence.
 */
export function readSlide(content: string): SlideParts {
  const [first = "", ...rest] = content.replace(/^\s*\n|\s+$/g, "").split(/\r?\n/);
  const isNumbered = /^Slajd \d+(?!\S)/.test(first);
  const isTitle = rest[0]?.trim() === "" && !/[.!?…:;,]\s*$/.test(first);
  if (!rest.length || !(isNumbered || isTitle)) return { lines: [first, ...rest] };
  return { heading: first, lines: isTitle ? rest.slice(1) : rest };
}
