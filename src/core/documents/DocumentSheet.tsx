import { memo, useLayoutEffect, useRef } from "react";
import { useUiText } from "../translation/useUiText";
import { keepWordsTogether } from "./keepWordsTogether";
import "./document.css";
import "./DocumentSheet.css";

interface DocumentSheetProps {
  /** The accessible name. */
  label: string;
  /** The document's HTML. All user text in it is escaped. */
  content: string;
}

/** A document as it will be printed: white in every theme, Polish in every language. */
export const DocumentSheet = memo(function DocumentSheet({ label, content }: DocumentSheetProps) {
  const uiText = useUiText();
  const sheet = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (sheet.current) showBlocks(sheet.current, keepWordsTogether(content));
  }, [content]);
  return (
    <article
      ref={sheet}
      className="vsdoc document-sheet"
      aria-label={uiText(label)}
      lang="pl"
      translate="no"
    />
  );
});

/** Updates only the blocks that changed: typing a letter changes few. */
function showBlocks(sheet: HTMLElement, html: string): void {
  const next = document.createElement("template");
  next.innerHTML = html;
  const blocks = [...next.content.childNodes];
  for (const [index, block] of blocks.entries()) {
    const shown = sheet.childNodes[index];
    if (!shown) sheet.append(block);
    else if (!shown.isEqualNode(block)) shown.replaceWith(block);
  }
  while (sheet.childNodes.length > blocks.length) sheet.lastChild?.remove();
}
