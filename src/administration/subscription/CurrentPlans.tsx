import { useSchool } from "../../core/school/SchoolContext";

/** Shows what the school and the user have already bought, before they buy more. */
export function CurrentPlans() {
  const { accountType, schoolPlan, personal } = useSchool().b.entitlements;
  const mainLabel = accountType === "SCHOOL" ? "Pakiet szkoły" : "Obecny pakiet";
  const plans = [
    [mainLabel, schoolPlan],
    ["Dodatek indywidualny", personal?.name],
  ].filter(([, name]) => name);
  if (!plans.length) return null;
  return (
    <dl className="current-plans card">
      {plans.map(([label, name]) => (
        <div key={label}>
          <dt className="muted">{label}</dt>
          <dd translate="no">{name}</dd>
        </div>
      ))}
    </dl>
  );
}
