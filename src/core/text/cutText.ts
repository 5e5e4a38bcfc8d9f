let segmenter: Intl.Segmenter | undefined;

/** The longest beginning of at most `max` code units that does not split a character. */
export function cutText(text: string, max: number): string {
  if (text.length <= max) return text;
  segmenter ??= new Intl.Segmenter("pl", { granularity: "grapheme" });
  let end = 0;
  for (const { index, segment } of segmenter.segment(text)) {
    if (index + segment.length > max) break;
    end = index + segment.length;
  }
  return text.slice(0, end);
}

/** Cuts a long text and adds "…", after a word if possible. */
export const shortenText = (text: string, max: number): string =>
  text.length <= max ? text : `${cutText(text, max - 1).replace(/[\s,;:]+\S*$/, "")}…`;
