import { Icon } from "../core/kit/Icon";
import { StatusBadge } from "../core/kit/StatusBadge";
import { useSchool } from "../core/school/SchoolContext";

/** Says that the school and its people are fictitious. */
export function TestBanner() {
  const { b } = useSchool();
  if (!b.school.isTest) return null;
  return (
    <section className="test-banner" aria-label="Szkoła przykładowa">
      <Icon name="FlaskConical" size={15} />
      <span>Szkoła przykładowa · dane fikcyjne do zapoznania się z aplikacją</span>
      <StatusBadge value={b.version} />
    </section>
  );
}
