import { CheckField } from "../../core/forms/CheckField";
import { useFormValue } from "../../core/forms/useFormValue";
import { useSchool } from "../../core/school/SchoolContext";

interface ClubClassesProps {
  /** The club's current classes. Some may be missing in the user's own class list. */
  chosen: readonly { id: string; name: string }[];
  isSchoolLeader: boolean;
}

/** The classes that may take part. The form reads their ids from the field `classIds`, as JSON. */
export function ClubClasses({ chosen, isSchoolLeader }: ClubClassesProps) {
  const { classes } = useSchool().b;
  const [ids, setIds] = useFormValue(
    "classIds",
    chosen.map(({ id }) => id),
    "Klasy uprawnione do udziału",
  );
  const offered = [
    ...classes,
    // The server may send only their IDs.
    ...chosen.filter(({ id, name }) => name && !classes.some((known) => known.id === id)),
  ];
  return (
    <fieldset className="wide club-classes">
      <legend>Klasy uprawnione do udziału</legend>
      <p className="muted">
        {isSchoolLeader
          ? "Bez wybranych klas i poziomów zajęcia są dostępne dla całej szkoły."
          : "Nauczyciel wybiera przynajmniej jedną ze swoich klas."}
      </p>
      <input type="hidden" name="classIds" value={JSON.stringify(ids)} />
      <div>
        {offered.map(({ id, name }) => (
          <CheckField
            key={id}
            name={`class ${id}`}
            label={name}
            checked={ids.includes(id)}
            onChecked={(on) => setIds(on ? [...ids, id] : ids.filter((one) => one !== id))}
          />
        ))}
      </div>
    </fieldset>
  );
}
