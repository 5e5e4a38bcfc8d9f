import { saveOrShareFile } from "../../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { Icon } from "../../../core/kit/Icon";
import { LoadingState } from "../../../core/kit/LoadingState";
import { useAction } from "../../../core/loading/useAction";
import { useLoad } from "../../../core/loading/useLoad";
import type { SubjectPackageCell } from "../libraryTopic";
import { subjectIcon } from "../subjectIcons";
import { subjectPackagesCsv } from "./subjectPackagesCsv";
import "./SubjectPackages.css";

interface SubjectPackagesProps {
  /** The chosen class level. 0 means all levels; the packages are then those of level 1. */
  level: number;
  onSelect: (subject: string, grade: number) => void;
}

/** What the library has for one class level of the primary school, by subject. */
export function SubjectPackages({ level, onSelect }: SubjectPackagesProps) {
  const packages = useLoad<{ cells: SubjectPackageCell[] }>("/assessment/library/packages");
  const saving = useAction();
  if (level > 8) return null;
  const grade = level || 1;
  const cells = packages.data?.cells.filter((cell) => cell.grade === grade) ?? [];
  return (
    <section className="subject-packages" aria-label="Pakiety szkoły podstawowej">
      <header>
        <p className="eyebrow">GOTOWE DO WYBORU · KLASY 1–8</p>
        <h2>{`Pakiety przedmiotowe · klasa ${grade}`}</h2>
        <p className="muted">
          Lekcje, trzy poziomy kartkówek, sprawdziany i prace domowe. Wybierz przedmiot, aby przejść
          do tematów.
        </p>
        <button
          type="button"
          className="button text"
          disabled={!cells.length || saving.busy}
          onClick={() =>
            saving.run(() =>
              saveOrShareFile(subjectPackagesCsv(cells), `pakiety-klasa-${grade}.csv`),
            )
          }
        >
          <Icon name="Download" size={18} />
          Pobierz zakres pakietu
        </button>
      </header>
      <ErrorNotice error={packages.error || saving.error} />
      {packages.loading ? (
        <LoadingState />
      ) : (
        <ul>
          {cells.map((cell) => (
            <li key={cell.subject}>
              <button type="button" onClick={() => onSelect(cell.subject, grade)}>
                <Icon name={subjectIcon(cell.subject)} size={20} />
                <span>
                  <b>{cell.subject}</b>
                  <small>{`${cell.lessons} scenariuszy · ${cell.sets} zestawów`}</small>
                  <small>{`${cell.homework} propozycji pracy domowej`}</small>
                </span>
              </button>
            </li>
          ))}
        </ul>
      )}
      <p className="muted">
        To zakres dostępnych materiałów. W klasach 1–3 treści łączą się w edukację zintegrowaną.
        Nauczyciel dobiera program, kolejność i przedmioty zgodnie z planem szkoły; lista nie jest
        certyfikacją pełnej podstawy programowej.
      </p>
    </section>
  );
}
