import { type KeyboardEvent, useId, useMemo, useRef, useState } from "react";
import { fillField } from "../../core/forms/fieldValue";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { ClearSearchButton } from "../../core/lists/ClearSearchButton";
import { GrowingList } from "../../core/lists/GrowingList";
import type { Loaded } from "../../core/loading/useLoad";
import { roleLabels } from "../../core/school/roles";
import { stripTestMarker } from "../../core/text/personName";
import { useUiText } from "../../core/translation/useUiText";
import { ContactOption } from "./ContactOption";
import type { Contact } from "./directMessages";
import { searchContacts } from "./searchContacts";
import { startWriting } from "./startWriting";
import "../../core/lists/SearchField.css";
import "./RecipientField.css";

interface RecipientFieldProps {
  contacts: Loaded<{ items: Contact[] }>;
  /** What the search starts with. */
  sought: string;
  /** The contact's id, which the form keeps as `recipientId`; empty until one is chosen. */
  value: string;
  onValue: (id: string) => void;
}

const none: readonly Contact[] = [];

/** So many people are seen at once. Among no more than these nobody has to search. */
const ROWS = 5;

/** The search for the one person to write to. Whom it finds stands under it until one is chosen. */
export function RecipientField({ contacts, sought, value, onValue }: RecipientFieldProps) {
  const id = useId();
  const uiText = useUiText();
  const kept = useRef<HTMLInputElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const [query, setQuery] = useState(sought);
  const [place, setPlace] = useState(sought ? 0 : -1);

  const people = contacts.data?.items ?? none;
  const search = useMemo(() => searchContacts(people, uiText), [people, uiText]);
  const found = search(query);
  const isFew = people.length > 0 && people.length <= ROWS;
  const chosen = people.find((person) => person.id === value);
  /** Whom Enter chooses. */
  const active = chosen ? undefined : found[place];
  const optionId = (person: Contact) => `${id}-${person.id}`;

  /** As if it were typed, so that the form keeps it. */
  function fill(recipientId: string) {
    const form = kept.current?.form;
    if (form) fillField(form, "recipientId", recipientId);
    return form;
  }

  function choose(person: Contact) {
    const form = fill(person.id);
    if (form) startWriting(form);
  }

  function seek(text: string) {
    fill("");
    setQuery(text);
    setPlace(text ? 0 : -1);
  }

  function press(event: KeyboardEvent) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (step && !chosen) setPlace(Math.max(0, Math.min(place + step, found.length - 1)));
    else if (event.key === "Enter" && active) choose(active);
    else return;
    event.preventDefault();
  }

  return (
    <div className="field wide recipient">
      <label htmlFor={id}>Odbiorca</label>
      <input
        ref={kept}
        hidden
        name="recipientId"
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
      <div className="search-field">
        <Icon name={chosen ? "User" : "Search"} size={19} />
        <input
          ref={field}
          id={id}
          // Whom another screen has named, Enter chooses.
          data-start={sought !== "" || undefined}
          // The form keeps who was chosen, and not how they were found.
          form=""
          role="combobox"
          aria-required
          aria-autocomplete="list"
          aria-expanded={!chosen}
          aria-controls={`${id}-list`}
          aria-activedescendant={active && optionId(active)}
          autoComplete="off"
          // A phone's keyboard would only hide them.
          inputMode={isFew ? "none" : undefined}
          placeholder="Wybierz odbiorcę"
          value={
            chosen ? `${stripTestMarker(chosen.name)} · ${uiText(roleLabels[chosen.role])}` : query
          }
          onChange={({ target, nativeEvent }) => {
            // Whoever types into a chosen name looks for somebody else.
            const isOver = chosen && nativeEvent instanceof InputEvent;
            seek(isOver ? (nativeEvent.data ?? "") : target.value);
          }}
          onKeyDown={press}
        />
        {(chosen || query) && (
          <ClearSearchButton
            field={field}
            label={chosen && "Wybierz inną osobę"}
            onClear={() => seek("")}
          />
        )}
      </div>
      {chosen ? (
        chosen.children && <small translate="no">{chosen.children.join(", ")}</small>
      ) : (
        <div className={isFew ? "recipient-people" : "recipient-people many"}>
          {/* Another search begins at its best answer, however far the last one's were read. */}
          <div key={query} id={`${id}-list`} role="listbox" aria-label="Osoby">
            <GrowingList items={found} step={15} atLeast={place + 2}>
              {(person) => (
                <ContactOption
                  id={optionId(person)}
                  contact={person}
                  isActive={person === active}
                  onChoose={() => choose(person)}
                />
              )}
            </GrowingList>
          </div>
          {contacts.loading && <LoadingState />}
          {contacts.error && !contacts.data && <RetryButton onRetry={contacts.reload} />}
          <p role="status">
            {contacts.data &&
              !found.length &&
              (people.length
                ? "Nie ma takiej osoby wśród Twoich kontaktów."
                : "Nie masz jeszcze kontaktów w tej szkole.")}
          </p>
        </div>
      )}
    </div>
  );
}
