import { fitText } from "./fitText";
import { readSlide } from "./readSlide";
import "./SlideText.css";

/** A slide in the largest size that fits, on the board and on the teacher's remote control. */
export function SlideText({ content }: { content: string }) {
  const { heading, lines } = readSlide(content);
  return (
    // The key makes each slide find its own text size and scroll back to its first line.
    <div key={content} ref={fitText} className="slide-area" translate="no">
      <div className="slide-text">
        {heading && <p className="slide-heading">{heading}</p>}
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines have no id, and two may have the same text.
          <p key={index}>{line}</p>
        ))}
      </div>
    </div>
  );
}
