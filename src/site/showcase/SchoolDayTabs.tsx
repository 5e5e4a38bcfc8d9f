/*
 * Shows everyday school tasks as tabs above one shared panel. The index of the selected tab is the
 * only state: it marks the tab, picks the entry of `schoolDayTabContent` that fills the panel, and
 * names the tab that labels the panel. A click sets the index directly, while key presses in the
 * tab row go to `moveInTabs`. The panel's link, colour, icon and steps all come from the selected
 * entry, so a new task needs only a new entry there.
 */
import { useState } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { moveInTabs } from "../../core/kit/moveInTabs";
import { SectionHeading } from "../blocks/SectionHeading";
import { schoolDayTabContent } from "./schoolDayTabContent";
import "../../core/kit/Tabs.css";
import "./SchoolDayTabs.css";

/** Three everyday tasks, each with its steps. */
export function SchoolDayTabs() {
  // The index is also part of the element ids: with 1 selected, the panel is labelled by
  // `day-tab-1`. Changing how the tab ids are built means changing `aria-labelledby` too.
  const [selected, select] = useState(0);
  // Clicks set only indexes that come from the same array, so the first entry is a fallback for an
  // index outside it, and `shown` can be read below without further checks.
  const shown = schoolDayTabContent[selected] ?? schoolDayTabContent[0];
  // Only the selected tab has `tabIndex` 0. The others are out of the Tab key's order, so reaching
  // them by keyboard depends on the `onKeyDown` handler of the tab row. All tabs control the same
  // `day-panel`, whose content is replaced and not hidden. The ids are fixed text and stay unique
  // only while a page holds one such section. Roles and steps serve as React keys, so a role must
  // not repeat among the entries, nor a step within one entry.
  return (
    <section className="school-day vx-wide">
      <SectionHeading
        tag="MNIEJ SZUKANIA. WIĘCEJ WSPÓŁPRACY."
        title={
          <>
            Dobre narzędzia. <em>Lepszy szkolny dzień.</em>
          </>
        }
        text="Przygotowanie lekcji, kontakt ze szkołą i samodzielna nauka spotykają się w jednym miejscu."
      >
        <div
          className="tabs"
          role="tablist"
          aria-label="Przykłady codziennej pracy"
          onKeyDown={moveInTabs}
        >
          {schoolDayTabContent.map(({ role, icon }, index) => (
            <button
              key={role}
              id={`day-tab-${index}`}
              type="button"
              role="tab"
              aria-controls="day-panel"
              aria-selected={index === selected}
              tabIndex={index === selected ? 0 : -1}
              onClick={() => select(index)}
            >
              <Icon name={icon} size={18} />
              {role}
            </button>
          ))}
        </div>
      </SectionHeading>
      <div
        id="day-panel"
        className={`day-panel ${shown.color}`}
        role="tabpanel"
        aria-labelledby={`day-tab-${selected}`}
      >
        <div>
          <p className="day-label">{shown.label}</p>
          <h3>{shown.title}</h3>
          <p>{shown.text}</p>
          <Link to={shown.href} className="button primary">
            Poznaj możliwości
            <Icon name="ArrowRight" size={18} className="vx-arrow" />
          </Link>
        </div>
        <figure aria-label="Ilustracja scenariusza">
          <p className="day-window">
            <i />
            <i />
            <i />
            VovazEzozer · przykład pracy
          </p>
          <p className="day-task">
            <Icon name={shown.icon} size={26} />
            <b>{shown.task}</b>
          </p>
          <ol>
            {shown.steps.map((step) => (
              <li key={step}>
                {step}
                <Icon name="Check" size={16} />
              </li>
            ))}
          </ol>
          <p className="day-decision">
            <Icon name="ShieldCheck" size={18} />
            Twoja decyzja na każdym etapie
          </p>
        </figure>
      </div>
      <small>
        Widok ilustruje przebieg pracy. Powiadomienia systemowe w telefonie wymagają skonfigurowanej
        usługi i zgody urządzenia.
      </small>
    </section>
  );
}
