import { useState } from "react";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { GroupDialog } from "./GroupDialog";
import { PupilDialog } from "./PupilDialog";
import type { WorkspaceOverview } from "./workspaceRequests";
import "./WorkspacePage.css";

const tones: readonly Tone[] = ["violet", "mint", "orange", "sky", "pink", "blue"];

/** The groups and pupils of a learning space outside any school. */
export function WorkspacePage() {
  const overview = useLoad<WorkspaceOverview>("/workspace", { on: ["vs:school"] });
  return (
    <LoadedPart from={overview}>
      {(space) => <Space {...space} reload={overview.reload} />}
    </LoadedPart>
  );
}

interface SpaceProps extends WorkspaceOverview {
  reload: () => Promise<void>;
}

function Space({ accountType, classes, students, reload }: SpaceProps) {
  const { b, refresh, toast } = useSchool();
  const { isOwner } = b.entitlements;
  const [dialog, setDialog] = useState<"pupil" | "group">();
  const write = useAction();
  const isFamily = accountType === "FAMILY";

  const showDialog = (next: typeof dialog) => {
    write.showError("");
    setDialog(next);
  };
  const closeAndReload = async () => {
    setDialog(undefined);
    await Promise.all([reload(), refresh()]);
  };

  return (
    <>
      <PageHead
        title={isFamily ? "Nasza rodzina" : "Moja pracownia"}
        text={
          <>
            {"Kod logowania: "}
            <b translate="no">{b.school.code}</b>. Każdy uczeń korzysta z własnego konta.
          </>
        }
      >
        {isOwner && (
          <button type="button" className="button primary" onClick={() => showDialog("pupil")}>
            <Icon name="UserPlus" size={19} />
            {isFamily ? "Dodaj dziecko" : "Dodaj ucznia"}
          </button>
        )}
      </PageHead>
      <ErrorNotice error={write.error} />
      <section className="card space-groups">
        <h2>Grupy nauki</h2>
        {isOwner && (
          <button type="button" className="button" onClick={() => showDialog("group")}>
            Nowa grupa
          </button>
        )}
        <ul>
          {classes.map(({ id, name, grade }, index) => (
            <li key={id}>
              <IconChip name="Users" tone={tones[index % tones.length] ?? "violet"} />
              <b translate="no">{name}</b>
              <small>
                {isOwner
                  ? `Poziom ${grade} · ${students.filter((pupil) => pupil.class_id === id).length} uczniów`
                  : `Poziom ${grade}`}
              </small>
            </li>
          ))}
        </ul>
      </section>
      <section className="card space-pupils">
        <h2>{isFamily ? "Dzieci" : "Uczniowie"}</h2>
        {students.length ? (
          <DataTable head={["Imię i nazwisko", "E-mail do logowania", "Grupa", "Rok urodzenia"]}>
            {students.map((pupil) => (
              <tr key={pupil.id}>
                <td translate="no">
                  <b>{pupil.name}</b>
                </td>
                <td translate="no">{pupil.email}</td>
                <td translate="no">{classes.find(({ id }) => id === pupil.class_id)?.name}</td>
                <td>{pupil.birth_year}</td>
              </tr>
            ))}
          </DataTable>
        ) : (
          <EmptyState
            title="Zaproś do wspólnej nauki"
            text={
              classes.length
                ? "Utwórz pierwsze konto i przekaż dane do logowania."
                : "Najpierw dodaj grupę, a potem konta."
            }
          />
        )}
      </section>
      {dialog === "pupil" && (
        <PupilDialog
          write={write}
          isFamily={isFamily}
          groups={classes}
          onClose={() => showDialog(undefined)}
          onSaved={async () => {
            await closeAndReload();
            toast("Konto utworzone. Przekaż hasło prywatnie.");
          }}
        />
      )}
      {dialog === "group" && (
        <GroupDialog write={write} onClose={() => showDialog(undefined)} onSaved={closeAndReload} />
      )}
    </>
  );
}
