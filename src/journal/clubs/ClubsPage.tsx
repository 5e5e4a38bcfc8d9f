import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { choicesFrom } from "../../core/forms/Options";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { useFilters } from "../../core/lists/useFilters";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { ActionLock } from "../../core/loading/ActionLock";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { ClubDialog } from "./ClubDialog";
import { ClubForm } from "./ClubForm";
import { ClubRow } from "./ClubRow";
import { type ClubList, type ClubScope, clubScopes, type FullClub, isSentClub } from "./club";
import type { ClubRequestIds } from "./clubRequestIds";
import "./ClubsPage.css";

/** The school's clubs, from the request to join to the attendance at each meeting. */
export function ClubsPage() {
  const { toast } = useSchool();
  const { read, change } = useQueryParameters();
  const { filters, change: changeFilters } = useFilters<{ scope: ClubScope }>({ scope: "current" });
  const { scope } = filters;
  const [form, setForm] = useState<{ club?: FullClub }>();
  const [clubRequestIds] = useState<ClubRequestIds>(() => new Map());
  const clubs = useLoad<ClubList>(`/clubs?scope=${scope}`, {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const openId = read("open");
  const canCreate = clubs.data?.viewer.canCreate === true;

  const openClub = (id: string) => change({ open: id }, "step");
  const closeClub = () => change({ open: "" }, "inPlace");

  return (
    <ActionLock>
      <PageHead
        overline="ROZWIJAJ PASJE. ZNAJDŹ SWOJE MIEJSCE."
        title="Zajęcia dodatkowe"
        text="Koła, sport, świetlica i zajęcia wspierające — od zgłoszenia po obecność."
      >
        {canCreate && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setForm({})}
          >
            <Icon name="Plus" size={18} />
            Utwórz zajęcia
          </button>
        )}
      </PageHead>
      <div className="clubs-top">
        <section className="clubs-hero">
          <Icon name="Palette" size={34} />
          <div>
            <p className="eyebrow">PRZESTRZEŃ NA WIĘCEJ</p>
            <h2>
              Talenty rosną
              <br />
              we wspólnym działaniu.
            </h2>
          </div>
          <p>
            Uczeń może zgłosić chęć udziału, a opiekun ją potwierdza. Limit miejsc i kolejka są
            wspólne dla wszystkich zapisów. O odwołaniu terminu poinformujemy uczestników.
          </p>
        </section>
        <div className="card clubs-bar">
          <Field
            label="Pokaż"
            choices={choicesFrom(clubScopes)}
            value={scope}
            onValue={(scope) => changeFilters({ scope })}
          />
          <button type="button" className="button" aria-busy={clubs.busy} onClick={clubs.reload}>
            <Icon name="RefreshCw" size={18} />
            Odśwież
          </button>
        </div>
      </div>
      {!form && !openId && (
        <UnsentForms
          of="club"
          items={clubs.data?.items}
          isSaved={isSentClub}
          isPartial
          onOpen={(club) => (club ? openClub(club.id) : setForm({}))}
        />
      )}
      <LoadedList
        from={clubs}
        items={clubs.data?.items ?? []}
        empty="Jeszcze bez zajęć w tym zakresie"
        emptyText={
          canCreate
            ? "Utwórz zajęcia i udostępnij zapisy swojej klasie."
            : "Zajęcia pojawią się po udostępnieniu ich przez szkołę dla odpowiedniej klasy lub poziomu."
        }
      >
        {(items) => (
          <ul className="card clubs">
            {items.map((club) => (
              <ClubRow key={club.id} club={club} onOpen={() => openClub(club.id)} />
            ))}
          </ul>
        )}
      </LoadedList>
      <p className="muted">
        Dotychczasowe wpisy zajęć są zachowane. Zajęcia z poprawnym terminem są udostępniane również
        w nowym widoku. Opłaty za zajęcia są informacją od szkoły; ten moduł nie pobiera należności.
      </p>
      {openId && (
        <ClubDialog
          key={openId}
          clubId={openId}
          clubRequestIds={clubRequestIds}
          onClose={closeClub}
          onEdit={(club) => {
            closeClub();
            setForm({ club });
          }}
        />
      )}
      {form && (
        <ClubForm
          initial={form.club}
          clubs={clubs.data?.items}
          onClose={() => setForm(undefined)}
          onSaved={(clubId) => {
            setForm(undefined);
            openClub(clubId);
            toast("Zajęcia zapisane.");
            announce("vs:school");
          }}
        />
      )}
    </ActionLock>
  );
}
