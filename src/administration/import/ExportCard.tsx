import { errorText } from "../../core/api/apiError";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { Icon } from "../../core/kit/Icon";

interface ExportCardProps {
  showError: (text: string) => void;
}

/** Downloads the school's data as files. */
export function ExportCard({ showError }: ExportCardProps) {
  async function download(path: string, fileName: string) {
    showError("");
    try {
      await downloadApiFile(path, fileName);
    } catch (error) {
      showError(errorText(error));
    }
  }

  return (
    <section className="card export">
      <h2>Eksport szkoły</h2>
      <p>
        Archiwum XML zawiera wpisy dziennika, konta, klasy, powiązania i historię zmian. Nie zawiera
        haseł, kluczy API ani rozmów z tutorem.
      </p>
      <button
        type="button"
        className="button"
        onClick={() => download("/export/journal.xml", "VovazEzozer-dziennik.xml")}
      >
        <Icon name="Download" size={18} />
        Pobierz archiwum XML
      </button>
      <button
        type="button"
        className="button"
        onClick={() => download("/export/report.pdf", "VovazEzozer-raport.pdf")}
      >
        <Icon name="FileText" size={18} />
        Pobierz raport PDF
      </button>
      <p className="muted">
        Format VovazEzozer XML v1 służy do przenoszenia i archiwizacji danych. To nie jest podpisane
        kwalifikowanym podpisem archiwum roku szkolnego ani gotowy import do innych dzienników.
      </p>
    </section>
  );
}
