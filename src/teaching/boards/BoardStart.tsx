import { type FormEvent, useState } from "react";
import { Link } from "react-router";
import { Field } from "../../core/forms/Field";
import { handleFormKey } from "../../core/forms/formKeys";
import { Icon } from "../../core/kit/Icon";
import { polishOrder } from "../../core/text/polishOrder";
import type { MaterialRecord } from "../MaterialRecord";
import { mayBeShown } from "./boards";

interface BoardStartProps {
  materials: readonly MaterialRecord[];
  /** The id of the material from which the user came here. */
  wanted: string;
  busy: boolean;
  onStart: (material: MaterialRecord) => void;
}

export function BoardStart({ materials, wanted, busy, onStart }: BoardStartProps) {
  const [isMissing, setMissing] = useState(false);
  const shown = materials
    .filter(mayBeShown)
    .sort((one, other) => polishOrder(one.data.title, other.data.title));
  const isOffered = shown.some(({ id }) => id === wanted);

  function start(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const chosen = new FormData(event.currentTarget).get("material");
    const material = shown.find(({ id }) => id === chosen);
    setMissing(!material);
    if (material) onStart(material);
  }

  return (
    <form className="card board-start" noValidate onKeyDown={handleFormKey} onSubmit={start}>
      <Field
        label="Zatwierdzony materiał"
        name="material"
        required
        defaultValue={wanted}
        choices={[
          { value: "", label: "Wybierz materiał…" },
          ...shown.map(({ id, data }) => ({ value: id, label: data.title, untranslated: true })),
        ]}
        onValue={() => setMissing(false)}
        problem={isMissing ? "Wybierz materiał z listy." : undefined}
      />
      <button type="submit" className="button primary" disabled={busy}>
        <Icon name="Presentation" size={18} />
        Uruchom na tablicy
      </button>
      {((wanted && !isOffered) || !shown.length) && (
        <p className="board-unready">
          {shown.length
            ? "Ten materiał nie jest jeszcze zatwierdzony."
            : "Nie masz jeszcze zatwierdzonych materiałów."}{" "}
          <Link to={`/app/materials${wanted && `?${new URLSearchParams({ open: wanted })}`}`}>
            Przejdź do materiałów
          </Link>
        </p>
      )}
      <p className="muted">
        Prezentację dzielisz na slajdy wierszem z trzema myślnikami: ---. Widok tablicy pokazuje
        wyłącznie treść ucznia. Link jest ważny przez 8 godzin.
      </p>
    </form>
  );
}
