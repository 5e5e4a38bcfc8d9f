import { useEffect, useRef, useState } from "react";
import { EmptyState } from "../core/kit/EmptyState";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { RetryButton } from "../core/kit/RetryButton";
import { checkConnection } from "../core/loading/fetchModule";
import { PageHead } from "../core/school/PageHead";
import { TemplateEditor } from "./editor/TemplateEditor";
import { TemplateCategories } from "./TemplateCategories";
import { TemplateResults } from "./TemplateResults";
import { TemplateSearch } from "./TemplateSearch";
import { type Templates, useTemplates } from "./useTemplates";
import "./DocumentTemplatesPage.css";

/** Ready school documents. The address contains the category, the search and the open document. */
export function DocumentTemplatesPage() {
  const templates = useTemplates();
  const { opened, change } = templates;
  const [lastOpenedId, setLastOpenedId] = useState("");
  if (opened && opened.id !== lastOpenedId) setLastOpenedId(opened.id);
  return opened ? (
    <TemplateEditor key={opened.id} template={opened} onBack={() => change({ wzor: "" }, "step")} />
  ) : (
    <TemplateLibrary templates={templates} lastOpenedId={lastOpenedId} />
  );
}

interface TemplateLibraryProps {
  templates: Templates;
  /** The id of the document that was open before. */
  lastOpenedId: string;
}

function TemplateLibrary({ templates, lastOpenedId }: TemplateLibraryProps) {
  const { isFamily, category, query, group, onlyMine, error, change } = templates;
  const search = useRef<HTMLElement>(null);
  const results = useRef<HTMLElement>(null);

  useEffect(() => {
    // After a document is closed, focus its row in the list. If no list is open, focus the search
    // field, but not on devices whose on-screen keyboard would then cover the page.
    const row = document.getElementById(`wzor-${lastOpenedId}`);
    if (row) row.focus();
    else if (!results.current && !matchMedia("(pointer: coarse)").matches)
      focusSearch(search.current);
  }, [lastOpenedId]);

  /** Clears the filters. If there are none, the category itself is empty, so this closes it. */
  function clear() {
    const hasFilters = query || group || onlyMine;
    change({ q: "", rodzaj: "", dla: "", ...(!hasFilters && { kategoria: "" }) }, "inPlace");
    focusSearch(search.current);
  }

  /** A browser keeps a failed import until the page reloads. */
  const retry = () => checkConnection().then(() => location.reload(), templates.reload);

  return (
    <>
      <PageHead
        title="Wzory dokumentów i pism"
        text={
          isFamily
            ? "Gotowe zgody, wnioski i usprawiedliwienia do wypełnienia, wydrukowania lub wysłania do szkoły."
            : "Gotowe wzory dla szkoły: zgody, wnioski, decyzje, protokoły, regulaminy, pisma do rodziców, ocena opisowa i wpisy o zachowaniu."
        }
      />
      <TemplateSearch templates={templates} ref={search} />
      <ErrorNotice error={error} />
      {error && <RetryButton onRetry={retry} />}
      <div className="template-library">
        <TemplateCategories templates={templates} results={results} />
        {(category || query) && (
          <TemplateResults templates={templates} ref={results} onClear={clear} />
        )}
      </div>
      {templates.isMissing && (
        <EmptyState
          title="Nie znaleziono wzoru"
          text="Ten wzór nie istnieje lub nie jest dostępny dla Twojej roli."
        />
      )}
    </>
  );
}

const focusSearch = (search: HTMLElement | null) => search?.querySelector("input")?.focus();
