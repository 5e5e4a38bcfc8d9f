import { type Ref, useState } from "react";
import { EmptyState } from "../core/kit/EmptyState";
import { Tabs } from "../core/kit/Tabs";
import { ownEntry } from "../core/text/ownEntry";
import { Collapsible } from "./Collapsible";
import { DocumentTemplateList } from "./DocumentTemplateList";
import { templateCategoryLabels } from "./templateCategories";
import { templatePlural } from "./templateRules";
import { useTemplateGroupName } from "./useTemplateGroupName";
import type { Templates } from "./useTemplates";
import "./TemplateResults.css";

interface TemplateResultsProps {
  templates: Templates;
  /** The heading, to which the page scrolls when a category is chosen. */
  ref: Ref<HTMLElement>;
  onClear: () => void;
}

export function TemplateResults({ templates, ref, onClear }: TemplateResultsProps) {
  const { category, query, group, groups, found, loading, error, change } = templates;
  const [isOpen, setOpen] = useState(false);
  const groupName = useTemplateGroupName();
  const label = category && templateCategoryLabels[category].label;
  const title = !query
    ? label
    : label
      ? `Wyniki wyszukiwania w kategorii „${label}”`
      : "Wyniki wyszukiwania";
  const tabs = Object.fromEntries([
    ["", "Wszystkie"],
    ...groups.map((key) => [key, groupName(key)]),
  ]);

  return (
    <section className="card template-results" aria-labelledby="template-results">
      <header ref={ref} tabIndex={-1}>
        <h2 id="template-results">{title}</h2>
        {groups.length > 1 && (
          <Collapsible
            label="Rodzaj dokumentu"
            chosen={group && ownEntry(tabs, group)}
            isLong={groups.length > 7}
            isOpen={isOpen}
            onOpen={setOpen}
          >
            <Tabs
              label="Rodzaj dokumentu"
              tabs={tabs}
              value={group}
              onValue={(key) => {
                change({ rodzaj: key === group ? "" : key }, "inPlace");
                setOpen(false);
              }}
            />
          </Collapsible>
        )}
        <p role="status">
          {!loading &&
            found.length > 0 &&
            `Znaleziono ${found.length} ${templatePlural(found.length)}.`}
        </p>
      </header>
      {loading ? (
        <div className="loading" role="status">
          <span className="spinner" />
          Wczytuję wzory…
        </div>
      ) : found.length ? (
        <DocumentTemplateList templates={found} showsCategory={query !== ""} change={change} />
      ) : (
        !error && (
          <EmptyState
            title="Brak pasujących wzorów"
            text={
              query
                ? "Spróbuj innego słowa, np. „zgoda”, „wniosek”, „zaświadczenie” lub „protokół”."
                : "W tej kategorii nie ma wzorów dla Twojej roli."
            }
          >
            <button type="button" className="button" onClick={onClear}>
              Wyczyść i pokaż wszystko
            </button>
          </EmptyState>
        )
      )}
    </section>
  );
}
