import { Icon } from "../../core/kit/Icon";
import { DataTable } from "../../core/lists/DataTable";
import { NoTranslate } from "../../core/translation/NoTranslate";
import type { NetworkOperator } from "./networks";

interface NetworkOperatorsCardProps {
  operators: readonly NetworkOperator[];
  onNew: () => void;
  /** Called without an operator to give access to another person. */
  onAccess: (operator?: NetworkOperator) => void;
}

/** The users who may see the figures of a school network or school authority. */
export function NetworkOperatorsCard({ operators, onNew, onAccess }: NetworkOperatorsCardProps) {
  return (
    <section className="card network">
      <header>
        <h2>Imienne uprawnienia operatorów</h2>
        <div className="page-actions">
          <button type="button" className="button" onClick={onNew}>
            <Icon name="UserPlus" size={18} />
            Nowe konto operatora
          </button>
          <button type="button" className="button" onClick={() => onAccess()}>
            <Icon name="UserRoundPlus" size={18} />
            Nadaj dostęp
          </button>
        </div>
      </header>
      <p className="muted">
        Zmiana uprawnienia jest sprawdzana na serwerze przy każdym odczycie. Role zarządcze wymagają
        weryfikacji dwuetapowej.
      </p>
      {operators.length > 0 && (
        <DataTable head={["Operator", "Status"]} actions>
          {operators.map((operator) => (
            <tr key={operator.id}>
              <td>
                <b translate="no">{operator.name}</b>
                <small>
                  <NoTranslate>{operator.email}</NoTranslate>
                </small>
              </td>
              <td className="side">
                <span className={`badge ${operator.active ? "good" : ""}`}>
                  {operator.active ? "Aktywny" : "Dostęp odebrany"}
                </span>
              </td>
              <td>
                <button type="button" className="button text" onClick={() => onAccess(operator)}>
                  Zmień dostęp
                </button>
              </td>
            </tr>
          ))}
        </DataTable>
      )}
    </section>
  );
}
