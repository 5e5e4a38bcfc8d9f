interface SlideParts {
  heading?: string;
  /** As the teacher broke them. */
  lines: string[];
}

/**
 * Tells a slide's heading from its text: a numbered slide's first line, or one that stands apart and
 * is no sentence. The first verse of a poem is neither.
 */
export function readSlide(content: string): SlideParts {
  const [first = "", ...rest] = content.replace(/^\s*\n|\s+$/g, "").split(/\r?\n/);
  const isNumbered = /^Slajd \d+(?!\S)/.test(first);
  const standsApart = rest[0]?.trim() === "" && !/[.!?…:;,]\s*$/.test(first);
  if (!rest.length || !(isNumbered || standsApart)) return { lines: [first, ...rest] };
  return { heading: first, lines: standsApart ? rest.slice(1) : rest };
}
