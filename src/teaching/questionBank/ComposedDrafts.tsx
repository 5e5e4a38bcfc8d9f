import { useEffect, useRef } from "react";
import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";

/** The drafts that were just created, variant A first. */
export function ComposedDrafts({ ids }: { ids: readonly string[] }) {
  const { run, busy, error } = useAction();
  const card = useRef<HTMLElement>(null);

  useEffect(() => {
    // The user selected the questions further down, but the next step is here.
    card.current?.scrollIntoView({ block: "center" });
    card.current?.focus({ preventScroll: true });
  }, []);

  return (
    <section ref={card} className="bank-drafts" tabIndex={-1}>
      <div>
        <h2>Zestawy zapisane jako szkice</h2>
        <p>Sprawdź klucz, popraw treść i przejdź przez zatwierdzenie w bibliotece materiałów.</p>
      </div>
      <div className="bank-files">
        {ids.map((id, index) => (
          <button
            key={id}
            type="button"
            className="button"
            disabled={busy}
            onClick={() =>
              run(() =>
                downloadApiFile(
                  apiPath`/export/record/${id}.pdf`,
                  `VovazEzozer-zestaw-${index + 1}.pdf`,
                ),
              )
            }
          >
            <Icon name="Download" size={18} />
            {index === 0 ? "PDF A" : "PDF B"}
          </button>
        ))}
        <Link className="button text" to="/app/materials">
          Otwórz materiały
        </Link>
      </div>
      <ErrorNotice error={error} />
    </section>
  );
}
