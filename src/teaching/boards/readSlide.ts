interface SlideParts {
  heading?: string;
  /** With the teacher's line breaks. */
  lines: string[];
}

/**
 * Separates a slide's heading from its text. A heading is the first line of a numbered slide, or a
 * first line that stands apart and is no sentence. The first line of a poem is neither.
 */
export function readSlide(content: string): SlideParts {
  const [first = "", ...rest] = content.replace(/^\s*\n|\s+$/g, "").split(/\r?\n/);
  const isNumbered = /^Slajd \d+(?!\S)/.test(first);
  const standsApart = rest[0]?.trim() === "" && !/[.!?…:;,]\s*$/.test(first);
  if (!rest.length || !(isNumbered || standsApart)) return { lines: [first, ...rest] };
  return { heading: first, lines: standsApart ? rest.slice(1) : rest };
}
