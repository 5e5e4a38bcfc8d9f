import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { FilterBar } from "../../core/lists/FilterBar";
import { FilterSelect } from "../../core/lists/FilterSelect";
import { GrowingList } from "../../core/lists/GrowingList";
import { LoadedList } from "../../core/lists/LoadedList";
import { useLoad } from "../../core/loading/useLoad";
import type { SchoolClass } from "../../core/school/bootstrap";
import { PageHead } from "../../core/school/PageHead";
import { AnswerSheetRow } from "./AnswerSheetRow";
import type { SheetSummary } from "./answerSheet";
import "./AnswerSheetList.css";

interface AnswerSheetListProps {
  classes: readonly SchoolClass[];
  classId: string;
  onClass: (id: string) => void;
  onCreate: () => void;
  onOpen: (id: string) => void;
}

const steps: readonly { icon: IconName; title: string; text: string }[] = [
  {
    icon: "Printer",
    title: "1. Wydrukuj",
    text: "Arkusz z zadaniami i kartą odpowiedzi z kodem QR.",
  },
  {
    icon: "Camera",
    title: "2. Sfotografuj",
    text: "Całą kartę, z góry, z widocznymi czterema narożnikami.",
  },
  {
    icon: "ListChecks",
    title: "3. Sprawdź",
    text: "Popraw niepewne odczyty i wpisz punkty za zadania otwarte.",
  },
  {
    icon: "GraduationCap",
    title: "4. Zatwierdź",
    text: "Ocena trafia do dziennika dopiero po Twoim potwierdzeniu.",
  },
];

const empty = {
  title: "Nie masz jeszcze kart odpowiedzi",
  text: "Utwórz kartę z gotowego zestawu, z banku kartkówek lub z własnego materiału z pytaniami zamkniętymi.",
};

export function AnswerSheetList(props: AnswerSheetListProps) {
  const { classes, classId, onClass, onCreate, onOpen } = props;
  const query = classId && `?${new URLSearchParams({ classId })}`;
  const sheets = useLoad<{ items: SheetSummary[] }>(`/paper/sheets${query}`, {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const items = sheets.data?.items ?? [];
  const next = items.find(({ graded = 0, results = 0 }) => graded < results);

  return (
    <>
      <PageHead
        overline="VOVAZEZOZER · KARTY ODPOWIEDZI"
        title="Sprawdzian na papierze. Wynik ze zdjęcia."
        text="Wydrukuj gotową kartkówkę lub sprawdzian z kartą odpowiedzi. Zrób zdjęcie wypełnionej karty — system odczyta zaznaczenia, policzy punkty i zaproponuje ocenę. Ocenę zawsze zatwierdzasz Ty, a zdjęcia nie są zapisywane."
      >
        <button
          type="button"
          className={next ? "button icon-on-phone" : "button primary icon-on-phone"}
          onClick={onCreate}
        >
          <Icon name="Plus" size={18} />
          Nowa karta odpowiedzi
        </button>
      </PageHead>
      <ol className="sheet-steps" aria-label="Jak to działa">
        {steps.map(({ icon, title, text }) => (
          <li key={title}>
            <Icon name={icon} />
            <div>
              <b>{title}</b>
              <p>{text}</p>
            </div>
          </li>
        ))}
      </ol>
      <section className="card sheet-list">
        <FilterBar>
          <FilterSelect
            label="Klasa"
            short="Klasa"
            all="Wszystkie moje klasy"
            choices={namedChoices(classes)}
            value={classId}
            onValue={onClass}
          />
          <button type="button" className="button" aria-busy={sheets.busy} onClick={sheets.reload}>
            <Icon name="RefreshCw" size={18} />
            Odśwież
          </button>
        </FilterBar>
        <LoadedList
          from={sheets}
          items={items}
          empty={empty.title}
          emptyText={empty.text}
          onClear={classId ? () => onClass("") : undefined}
          notFound={empty.title}
          notFoundText={empty.text}
        >
          {(items) => (
            <ul>
              <GrowingList items={items} endMarker="li">
                {(sheet) => (
                  <AnswerSheetRow
                    sheet={sheet}
                    isNext={sheet === next}
                    onOpen={() => onOpen(sheet.id)}
                  />
                )}
              </GrowingList>
            </ul>
          )}
        </LoadedList>
      </section>
      <p className="sheet-note">
        <Icon name="Info" size={18} />
        Karta mieści do 40 zadań zamkniętych z odpowiedziami A–E. Pytania z 6 odpowiedziami
        sprawdzisz w wersji online. Odczyt działa bez sztucznej inteligencji: system rozpoznaje
        zamalowane kółka na zdjęciu.
      </p>
    </>
  );
}
