import { useState } from "react";
import { Link } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { GrowingList } from "../../core/lists/GrowingList";
import { LoadedList } from "../../core/lists/LoadedList";
import { useFilters } from "../../core/lists/useFilters";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolSubjectList } from "../../core/school/subjects";
import { BankQuestionEditor } from "./BankQuestionEditor";
import { BankQuestionRow } from "./BankQuestionRow";
import { BarField } from "./BarField";
import { filterBank } from "./bankRules";
import type { BankEntry } from "./bankTypes";
import { ComposedDrafts } from "./ComposedDrafts";
import { ComposeTestDialog } from "./ComposeTestDialog";
import { ImportQuestionsDialog } from "./ImportQuestionsDialog";
import { useBank } from "./useBank";
import "./QuestionBankPanel.css";

/** The open dialog. For a saved question it is the editor. */
type OpenDialog = "import" | "compose" | "new" | BankEntry;

/** The questions that teachers have saved, and the tests that are put together from them. */
export function QuestionBankPanel() {
  const { toast } = useSchool();
  const bank = useBank();
  // The ready sets on the same page keep their filters as `q` and `subject`, so these differ.
  const { filters, change } = useFilters({ ownSearch: "", ownSubject: "" });
  const [pickedIds, setPickedIds] = useState<ReadonlySet<string>>(new Set());
  const [opened, setOpened] = useState<OpenDialog>();
  const [drafts, setDrafts] = useState<readonly string[]>([]);
  const { items = [], materials = [], scope } = bank.data ?? {};
  const shown = filterBank(items, { q: filters.ownSearch, subject: filters.ownSubject });
  const pickedEntries = items.filter(({ id }) => pickedIds.has(id));
  const close = () => setOpened(undefined);

  function pick(id: string, isPicked: boolean) {
    const next = new Set(pickedEntries.map((entry) => entry.id));
    if (isPicked) next.add(id);
    else next.delete(id);
    setPickedIds(next);
  }

  async function closeAndReload(message: string) {
    close();
    await bank.reload();
    toast(message);
  }

  return (
    <>
      <BankHead showsAllTeachers={scope === "SCHOOL"} onOpen={setOpened} />
      <AiInvitation />
      <ErrorNotice error={bank.error} />
      <section className="card bank">
        <div className="bank-tools">
          <BarField
            label="Szukaj pytania lub działu"
            placeholder="np. ułamki, energia, czytanie"
            value={filters.ownSearch}
            onValue={(ownSearch) => change({ ownSearch })}
          />
          <BarField
            label="Przedmiot"
            choices={[{ value: "", label: "Wszystkie przedmioty" }, ...schoolSubjectList]}
            value={filters.ownSubject}
            onValue={(ownSubject) => change({ ownSubject })}
          />
          <button
            type="button"
            className="button primary"
            disabled={!pickedEntries.length}
            onClick={() => setOpened("compose")}
          >
            {`Ułóż zestaw · ${pickedEntries.length}`}
          </button>
        </div>
        {drafts.length > 0 && <ComposedDrafts key={drafts[0]} ids={drafts} />}
        <LoadedList
          from={bank}
          hidesError
          items={shown}
          empty="Zacznij od dobrego pytania"
          emptyText="Dodaj własne lub zaimportuj pytania z zatwierdzonego quizu AI."
        >
          {(entries) => (
            <GrowingList items={entries}>
              {(entry) => (
                <BankQuestionRow
                  entry={entry}
                  isPicked={pickedIds.has(entry.id)}
                  onPick={(isPicked) => pick(entry.id, isPicked)}
                  onEdit={() => setOpened(entry)}
                />
              )}
            </GrowingList>
          )}
        </LoadedList>
      </section>
      {opened === "import" && (
        <ImportQuestionsDialog
          materials={materials}
          onClose={close}
          onDone={() => closeAndReload("Pytania dodane do banku.")}
        />
      )}
      {opened === "compose" && (
        <ComposeTestDialog
          entries={pickedEntries}
          onClose={close}
          onDone={(ids) => {
            close();
            setDrafts(ids);
            setPickedIds(new Set());
            toast("Zestawy gotowe do sprawdzenia.");
          }}
        />
      )}
      {(opened === "new" || typeof opened === "object") && (
        <BankQuestionEditor
          entry={opened === "new" ? undefined : opened}
          subject={filters.ownSubject}
          onClose={close}
          onSaved={() => closeAndReload("Pytanie zapisane.")}
        />
      )}
    </>
  );
}

interface BankHeadProps {
  /** Whether the user sees the questions of all teachers. */
  showsAllTeachers: boolean;
  onOpen: (opened: OpenDialog) => void;
}

function BankHead({ showsAllTeachers, onOpen }: BankHeadProps) {
  return (
    <div className="bank-head">
      <PageHead title="Bank pytań" text="Twoje sprawdzone pytania. Nowe zestawy w kilka kroków.">
        <button type="button" className="button" onClick={() => onOpen("import")}>
          <Icon name="Files" size={18} />Z materiału
        </button>
        <button type="button" className="button" onClick={() => onOpen("new")}>
          <Icon name="Plus" size={18} />
          Nowe pytanie
        </button>
      </PageHead>
      <p className="bank-scope">
        <Icon name="LockKeyhole" size={16} />
        {showsAllTeachers
          ? "Jako dyrekcja widzisz pytania wszystkich nauczycieli szkoły. Nauczyciel widzi i edytuje tylko własne pytania."
          : "Twoje pytania widzisz tylko Ty i dyrekcja szkoły."}
      </p>
    </div>
  );
}

const AiInvitation = () => (
  <section className="bank-idea">
    <div>
      <h2>Od pomysłu do gotowego sprawdzianu</h2>
      <p>
        Przygotuj pytania samodzielnie lub z Velta AI, sprawdź je i zapisz w bibliotece. Ty
        wybierasz, co trafi do uczniów.
      </p>
    </div>
    <Link className="button text" to="/app/ai">
      <Icon name="Sparkles" size={18} />
      Pracuj z AI
    </Link>
  </section>
);
