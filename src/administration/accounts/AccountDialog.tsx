import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { checkNewest } from "../../core/forms/checkNewest";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { choicesFrom } from "../../core/forms/Options";
import { groupBy } from "../../core/lists/groupBy";
import { useAction } from "../../core/loading/useAction";
import { classesThisYear } from "../../core/school/classesThisYear";
import { type Role, roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { warsawToday } from "../../core/time/dates";
import { MultiSelectField, readIds } from "./MultiSelectField";
import { NewPasswordField } from "./NewPasswordField";
import { accountLimits, type SchoolAccount, schoolRoles } from "./schoolAccount";
import "./AccountDialog.css";

interface AccountDialogProps {
  /** The account to edit; undefined for a new one. */
  account?: SchoolAccount;
  /** All accounts of the school. */
  accounts: readonly SchoolAccount[];
  onClose: () => void;
  onSaved: () => void;
}

export function AccountDialog({ account, accounts, onClose, onSaved }: AccountDialogProps) {
  const { b } = useSchool();
  const { classes, students } = b;
  const currentClasses = classesThisYear(b);
  // The parent's own children would be hard to find among hundreds of pupils.
  const childIds = account?.childIds ?? [];
  const childrenFirst = students.toSorted(
    (one, other) => Number(childIds.includes(other.id)) - Number(childIds.includes(one.id)),
  );
  const pupilsByName = groupBy(
    accounts.filter((one) => one.role === "STUDENT"),
    ({ name }) => name,
  );
  const write = useAction();
  const [role, setRole] = useState<Role>(account?.role ?? "STUDENT");

  async function save(form: FormReader) {
    const birthYear = form.text("birthYear");
    const common = {
      name: form.text("name"),
      classIds: readIds(form, "classIds"),
      childIds: role === "PARENT" ? readIds(form, "childIds") : [],
      birthYear: role === "STUDENT" && birthYear ? Number(birthYear) : null,
    };
    const saved = await write.run(() =>
      account
        ? saveChange(account, { ...common, active: form.checked("active") })
        : apiSend("/users", {
            ...common,
            email: form.text("email"),
            password: form.text("password"),
            role,
          }),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      wide
      title={account ? `Dostęp: ${account.name}` : "Nowe konto szkolne"}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`account ${account?.id ?? "new"}`}
      detectsConflicts={account !== undefined}
      stored={account}
      submit={{ label: "Zapisz konto" }}
      noCancel
    >
      <FormFields className="account-fields">
        <Field
          label="Imię i nazwisko"
          name="name"
          required
          minLength={accountLimits.minNameLength}
          maxLength={200}
          defaultValue={account?.name}
        />
        <Field
          label="E-mail"
          name="email"
          type="email"
          required={!account}
          disabled={account !== undefined}
          maxLength={254}
          defaultValue={account?.email}
        />
        <Field
          label="Rola"
          name="role"
          choices={choicesFrom<Role>(roleLabels, schoolRoles)}
          value={role}
          onValue={setRole}
          disabled={account !== undefined}
        />
        {account ? (
          <CheckField label="Konto aktywne" name="active" defaultChecked={account.active} />
        ) : (
          <NewPasswordField label="Hasło początkowe" name="password" />
        )}
        {role === "STUDENT" && (
          <Field
            label="Rok urodzenia"
            name="birthYear"
            type="number"
            min={accountLimits.firstBirthYear}
            max={Number(warsawToday().slice(0, 4))}
            hint="Używany wyłącznie do polityki wieku AI."
            defaultValue={account?.birthYear ?? ""}
          />
        )}
        <MultiSelectField
          label="Przypisane klasy"
          name="classIds"
          offered={classes}
          stored={account?.classIds}
        />
        {role === "PARENT" && (
          <MultiSelectField
            label="Dzieci powiązane z rodzicem"
            name="childIds"
            // Several pupils may have the same name, even in one class.
            offered={childrenFirst.map(({ id, name, classIds }) => {
              const own = currentClasses.find((one) => classIds.includes(one.id));
              const namesakes = pupilsByName.get(name) ?? [];
              const email = namesakes.length > 1 && namesakes.find((one) => one.id === id)?.email;
              return { id, name: [name, own?.name, email].filter(Boolean).join(" · ") };
            })}
            stored={account?.childIds}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}

async function saveChange(shown: SchoolAccount, sent: Partial<SchoolAccount>) {
  const { items } = await apiJson<{ items: SchoolAccount[] }>("/users");
  const newest = items.find(({ id }) => id === shown.id);
  checkNewest({ sent, shown: withSortedIds(shown), newest: newest && withSortedIds(newest) });
  await apiSend(apiPath`/users/${shown.id}`, sent, "PATCH");
}

/** As `MultiSelectField` sends them. */
const withSortedIds = (account: SchoolAccount): SchoolAccount => ({
  ...account,
  classIds: account.classIds.toSorted(),
  childIds: account.childIds?.toSorted() ?? [],
});
