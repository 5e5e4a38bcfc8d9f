import { useState } from "react";
import { Link } from "react-router";
import { Avatar } from "../../core/kit/Avatar";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { Tabs } from "../../core/kit/Tabs";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ClassDialog } from "./ClassDialog";
import "./ClassesPage.css";

/** The school's classes with their pupils, and links to each pupil's records. */
export function ClassesPage() {
  const { user, classes, students, entitlements } = useSchool().b;
  const [chosenId, setChosenId] = useState(classes[0]?.id);
  const [isAdding, setAdding] = useState(false);
  const isLeader = leadershipRoles.includes(user.role);
  const chosen = classes.find(({ id }) => id === chosenId) ?? classes[0];
  const ownSpaceLink = entitlements.isOwner && (
    <Link className="button" to="/app/workspace">
      Moja przestrzeń
    </Link>
  );
  const pupils = students.filter(({ classIds }) => chosen && classIds.includes(chosen.id));

  return (
    <>
      <PageHead title="Klasy i uczniowie" text="Każdy uczeń to nowa historia odkrywania.">
        {isLeader && (
          <button
            type="button"
            className="button primary icon-on-phone"
            onClick={() => setAdding(true)}
          >
            <Icon name="Plus" size={18} />
            Dodaj klasę
          </button>
        )}
      </PageHead>
      {chosen ? (
        <div className="class-tabs">
          <Tabs
            label="Klasy"
            tabs={Object.fromEntries(classes.map(({ id, name }) => [id, `Klasa ${name}`]))}
            value={chosen.id}
            onValue={setChosenId}
          />
        </div>
      ) : (
        <EmptyState
          icon="Users"
          title="Pierwsza klasa przed Wami"
          text={
            isLeader || entitlements.isOwner
              ? "Utwórz klasę i przypisz do niej nauczyciela oraz uczniów."
              : "Do klas przypisuje dyrekcja szkoły."
          }
        >
          {ownSpaceLink}
        </EmptyState>
      )}
      {chosen && !pupils.length && (
        <EmptyState
          icon="Users"
          title="Ta klasa czeka na uczniów"
          text={
            isLeader
              ? "Dodaj ich konta pojedynczo albo wczytaj całą listę z pliku."
              : entitlements.isOwner
                ? "Utwórz pierwsze konto i przekaż dane do logowania."
                : "Uczniów przypisuje do klas dyrekcja szkoły."
          }
        >
          {ownSpaceLink}
          {isLeader && (
            <Link className="button" to="/app/imports">
              Import i eksport
            </Link>
          )}
        </EmptyState>
      )}
      <ul className="class-pupils">
        {pupils.map(({ id, name }) => (
          <li key={id} className="card">
            <Avatar name={name} />
            <div>
              <b translate="no">{name}</b>
              <small className="muted">Konto ucznia</small>
              <p>
                <PupilLink to="grades" pupilId={id} text="Oceny" />
                <PupilLink to="attendance" pupilId={id} text="Frekwencja" />
              </p>
            </div>
          </li>
        ))}
      </ul>
      {isAdding && <ClassDialog onClose={() => setAdding(false)} onCreated={setChosenId} />}
    </>
  );
}

function PupilLink({ to, pupilId, text }: { to: string; pupilId: string; text: string }) {
  return (
    <Link className="button text" to={`/app/${to}?${new URLSearchParams({ student: pupilId })}`}>
      {text}
      <Icon name="ArrowUpRight" size={15} />
    </Link>
  );
}
