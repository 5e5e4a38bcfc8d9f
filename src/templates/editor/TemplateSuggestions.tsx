import { memo, useMemo } from "react";
import { useSchool } from "../../core/school/SchoolContext";
import { suggestedNames } from "./prefill";

/**
 * Suggests names for the fields. Memoised, since there may be hundreds: typing must not render them
 * again.
 */
export const TemplateSuggestions = memo(function TemplateSuggestions() {
  const { b } = useSchool();
  const pupils = useMemo(() => suggestedNames(b), [b]);
  return (
    <>
      <datalist id="doc-students" translate="no">
        {pupils.map((name) => (
          <option key={name} value={name} />
        ))}
      </datalist>
      <datalist id="doc-classes" translate="no">
        {b.classes.map(({ id, name }) => (
          <option key={id} value={name} />
        ))}
      </datalist>
    </>
  );
});
