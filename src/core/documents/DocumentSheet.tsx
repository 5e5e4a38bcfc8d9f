import { memo } from "react";
import { useUiText } from "../translation/useUiText";
import { keepWordsTogether } from "./keepWordsTogether";
import "./document.css";
import "./DocumentSheet.css";

interface DocumentSheetProps {
  /** The accessible name. */
  label: string;
  /** The document's HTML, with every user's text escaped. */
  content: string;
}

/** A document as it will be printed: white in every theme, and Polish in every language. */
export const DocumentSheet = memo(function DocumentSheet({ label, content }: DocumentSheetProps) {
  const uiText = useUiText();
  return (
    <article
      className="vsdoc document-sheet"
      aria-label={uiText(label)}
      lang="pl"
      translate="no"
      // biome-ignore lint/security/noDangerouslySetInnerHtml: what people typed is escaped.
      dangerouslySetInnerHTML={{ __html: keepWordsTogether(content) }}
    />
  );
});
