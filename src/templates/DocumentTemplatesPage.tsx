import { useEffect, useRef } from "react";
import { EmptyState } from "../core/kit/EmptyState";
import { ErrorNotice } from "../core/kit/ErrorNotice";
import { RetryButton } from "../core/kit/RetryButton";
import { PageHead } from "../core/school/PageHead";
import { TemplateEditor } from "./editor/TemplateEditor";
import { TemplateCategories } from "./TemplateCategories";
import { TemplateResults } from "./TemplateResults";
import { TemplateSearch } from "./TemplateSearch";
import { type Templates, useTemplates } from "./useTemplates";
import "./DocumentTemplatesPage.css";

/** Ready school documents, found by category or by their words; the address tells what is shown. */
export function DocumentTemplatesPage() {
  const templates = useTemplates();
  const { opened, change } = templates;
  const last = useRef("");
  if (opened) last.current = opened.id;
  return opened ? (
    <TemplateEditor key={opened.id} template={opened} onBack={() => change({ wzor: "" }, "step")} />
  ) : (
    <TemplateLibrary templates={templates} last={last.current} />
  );
}

interface TemplateLibraryProps {
  templates: Templates;
  /** The document that was open before. */
  last: string;
}

function TemplateLibrary({ templates, last }: TemplateLibraryProps) {
  const { isFamily, category, query, group, onlyMine, error, change } = templates;
  const search = useRef<HTMLElement>(null);
  const results = useRef<HTMLElement>(null);

  useEffect(() => {
    // Whoever comes back from a document goes on at its place in the list; others begin by typing,
    // but for those whose screen would then be covered by its keyboard.
    const row = document.getElementById(`wzor-${last}`);
    if (row) row.focus();
    else if (!results.current && !matchMedia("(pointer: coarse)").matches)
      startSearch(search.current);
  }, [last]);

  /** Where nothing else has left the list empty, it is the category that has nothing to offer. */
  function clear() {
    const narrows = query || group || onlyMine;
    change({ q: "", rodzaj: "", dla: "", ...(!narrows && { kategoria: "" }) }, "inPlace");
    startSearch(search.current);
  }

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
      {error && <RetryButton onRetry={templates.reload} />}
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

const startSearch = (search: HTMLElement | null) => search?.querySelector("input")?.focus();
