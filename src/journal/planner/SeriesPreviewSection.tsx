import { useEffect, useRef } from "react";
import { flushSync } from "react-dom";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { isDayOff, schoolVoivodeship } from "../calendar/schoolCalendar";
import type { SeriesPreview } from "./lessonSeries";
import { SeriesConflicts } from "./SeriesConflicts";
import "./SeriesPreviewSection.css";

interface SeriesPreviewSectionProps {
  preview: SeriesPreview;
  busy: boolean;
  /** Adds these days to the days to skip. The same press then submits the form again. */
  onSkip: (days: string[]) => void;
  onSave: () => void;
}

/** The lessons that the series would create, with their conflicts. */
export function SeriesPreviewSection({ preview, busy, onSkip, onSave }: SeriesPreviewSectionProps) {
  const voivodeship = schoolVoivodeship(useSchool().b.school.settings);
  const { items } = preview;
  const section = useRef<HTMLElement>(null);
  const conflicts = items.filter(({ conflict }) => conflict).map(({ data }) => data.day);
  const daysOff = items.map(({ data }) => data.day).filter((day) => isDayOff(day, voivodeship));

  const skip = (label: string, days: string[]) =>
    days.length > 0 && (
      // Not a submit button: Enter in a field would press it.
      <button
        type="button"
        className="button"
        disabled={busy}
        onClick={({ currentTarget: { form } }) => {
          // The field must contain the days before the form is sent.
          flushSync(() => onSkip(days));
          form?.requestSubmit();
        }}
      >
        <Icon name="CalendarX" size={18} />
        {label}
      </button>
    );

  // On a phone, the preview would be hidden below the long form.
  useEffect(() => {
    section.current?.scrollIntoView({ block: "nearest" });
  }, []);

  return (
    <section ref={section} className="series-preview">
      <h3>{`${items.length} lekcji · ${conflicts.length} kolizji`}</h3>
      <ul className="series-days">
        {items.map(({ data: { day }, conflict }) => (
          <li
            key={day}
            className={`badge ${conflict ? "bad" : daysOff.includes(day) ? "warn" : "good"}`}
          >
            {conflict ? `${day} · kolizja` : `${day} · wolne`}
          </li>
        ))}
      </ul>
      <SeriesConflicts items={items} daysOff={daysOff} />
      <div className="series-actions">
        {skip("Pomiń dni z kolizją", conflicts)}
        {skip("Pomiń dni wolne od zajęć", daysOff)}
        <button
          type="button"
          className="button primary"
          disabled={busy || conflicts.length > 0 || items.length === 0}
          onClick={onSave}
        >
          <Icon name="Save" size={18} />
          Zapisz cały cykl
        </button>
      </div>
    </section>
  );
}
