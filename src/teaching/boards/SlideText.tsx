import { fitText } from "./fitText";
import { readSlide } from "./readSlide";
import "./SlideText.css";

/** A slide as large as its place allows, on the board and in the teacher's hand. */
export function SlideText({ content }: { content: string }) {
  const { heading, lines } = readSlide(content);
  return (
    // Each text finds its own size and begins at its first line.
    <div key={content} ref={fitText} className="slide-room" translate="no">
      <div className="slide-text">
        {heading && <p className="slide-heading">{heading}</p>}
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is nothing but its place and its text.
          <p key={index}>{line}</p>
        ))}
      </div>
    </div>
  );
}
