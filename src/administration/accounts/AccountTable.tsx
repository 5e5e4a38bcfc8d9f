import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { GrowingList } from "../../core/lists/GrowingList";
import { roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { surname } from "../../core/text/personName";
import { isSchoolRole, type SchoolAccount } from "./schoolAccount";

interface AccountTableProps {
  /** Sorted by surname. */
  items: readonly SchoolAccount[];
  isLeader: boolean;
  /** A login card is being created. */
  isIssuing: boolean;
  onEdit: (account: SchoolAccount) => void;
  onCard: (pupil: SchoolAccount) => void;
}

/** Accounts sorted by surname, so that children are next to their parents. */
export function AccountTable({ items, isLeader, isIssuing, onEdit, onCard }: AccountTableProps) {
  const { classes } = useSchool().b;
  const classNames = new Map(classes.map(({ id, name }) => [id, name]));
  const lastWithSurname = new Set(
    items.filter(({ name }, index) => surname(name) !== surname(items[index + 1]?.name ?? "")),
  );

  return (
    <DataTable caption="Konta" head={["Osoba", "Rola", "Klasy", "Status", "Dostęp"]}>
      <GrowingList items={items} endMarker="tr">
        {(account) => {
          const { name, email, role, classIds, active } = account;
          const known = classIds.flatMap((id) => classNames.get(id) ?? []);
          return (
            <tr className={lastWithSurname.has(account) ? "last-of-name" : undefined}>
              <td translate="no">
                <b>{name}</b>
                {email && <small className="muted">{email}</small>}
              </td>
              <td className="role">{roleLabels[role]}</td>
              <td translate="no" className={known.length ? "classes" : "classes none"}>
                {known.join(", ") || "—"}
              </td>
              <td className={active ? "status" : "status off"}>
                <StatusBadge value={active ? "ACTIVE" : "Nieaktywne"} quiet={active} />
              </td>
              <td className="access">
                {isLeader && isSchoolRole(role) && (
                  <button type="button" className="button text" onClick={() => onEdit(account)}>
                    Edytuj
                  </button>
                )}
                {isLeader && role === "STUDENT" && (
                  <button
                    type="button"
                    className="button text"
                    disabled={isIssuing}
                    onClick={() => onCard(account)}
                  >
                    Karta logowania
                  </button>
                )}
              </td>
            </tr>
          );
        }}
      </GrowingList>
    </DataTable>
  );
}
