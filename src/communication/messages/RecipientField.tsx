import { type KeyboardEvent, useId, useMemo, useRef, useState } from "react";
import { fillField } from "../../core/forms/fieldValue";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { RetryButton } from "../../core/kit/RetryButton";
import { ClearSearchButton } from "../../core/lists/ClearSearchButton";
import { GrowingList } from "../../core/lists/GrowingList";
import type { Loaded } from "../../core/loading/useLoad";
import { roleLabels } from "../../core/school/roles";
import { foldName } from "../../core/search/searchText";
import { stripTestMarker } from "../../core/text/personName";
import { useUiText } from "../../core/translation/useUiText";
import { ContactOption } from "./ContactOption";
import { createContactSearch } from "./createContactSearch";
import type { Contact } from "./directMessages";
import { startWriting } from "./startWriting";
import "../../core/lists/SearchField.css";
import "./RecipientField.css";

interface RecipientFieldProps {
  contacts: Loaded<{ items: Contact[] }>;
  /** The contact's ID, which the form stores as `recipientId`. Empty until one is selected. */
  value: string;
  onValue: (id: string) => void;
}

const noContacts: readonly Contact[] = [];

/** The number of visible people. With no more contacts than this, the user needs no search. */
const VISIBLE_ROWS = 5;

/** Searches for the recipient. The results are listed below until the user selects one. */
export function RecipientField({ contacts, value, onValue }: RecipientFieldProps) {
  const id = useId();
  const uiText = useUiText();
  const hiddenField = useRef<HTMLInputElement>(null);
  const searchField = useRef<HTMLInputElement>(null);
  const [query, setQuery] = useState("");
  const [activeIndex, setActiveIndex] = useState(-1);

  const people = contacts.data?.items ?? noContacts;
  const search = useMemo(() => createContactSearch(people, uiText), [people, uiText]);
  const found = search(query);
  const hasFewContacts = people.length > 0 && people.length <= VISIBLE_ROWS;
  const chosen = people.find((person) => person.id === value);
  /** The person whom Enter selects. */
  const active = chosen ? undefined : found[activeIndex];
  const optionId = (person: Contact) => `${id}-${person.id}`;

  /** Fills the hidden field as if the user had typed, so that the form stores the value. */
  function fill(recipientId: string) {
    const form = hiddenField.current?.form;
    if (form) fillField(form, "recipientId", recipientId);
    return form;
  }

  function choose(person: Contact) {
    const form = fill(person.id);
    if (form) startWriting(form);
  }

  function changeQuery(text: string) {
    fill("");
    setQuery(text);
    // Without letters, everyone is found, and Enter must not select the first.
    setActiveIndex(foldName(text) ? 0 : -1);
  }

  function onKeyDown(event: KeyboardEvent) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (step && !chosen)
      setActiveIndex(Math.max(0, Math.min(activeIndex + step, found.length - 1)));
    else if (event.key === "Enter" && active) choose(active);
    else return;
    event.preventDefault();
  }

  return (
    <div className="field wide recipient">
      <label htmlFor={id}>Odbiorca</label>
      <input
        ref={hiddenField}
        hidden
        name="recipientId"
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
      <div className="search-field">
        <Icon name={chosen ? "User" : "Search"} size={19} />
        <input
          ref={searchField}
          id={id}
          // Keeps the search text out of the form, which stores only the selected person.
          form=""
          role="combobox"
          aria-required
          aria-autocomplete="list"
          aria-expanded={!chosen}
          aria-controls={`${id}-list`}
          aria-activedescendant={active && optionId(active)}
          autoComplete="off"
          // A phone's keyboard would only cover the few people.
          inputMode={hasFewContacts ? "none" : undefined}
          placeholder="Wybierz odbiorcę"
          value={
            chosen
              ? `${stripTestMarker(chosen.name)} · ${uiText(roleLabels[chosen.role] ?? "")}`
              : query
          }
          onChange={({ target, nativeEvent }) => {
            // Typing in the name of the selected person starts a new search with the typed
            // character.
            const startsOver = chosen && nativeEvent instanceof InputEvent;
            changeQuery(startsOver ? (nativeEvent.data ?? "") : target.value);
          }}
          onKeyDown={onKeyDown}
        />
        {(chosen || query) && (
          <ClearSearchButton
            field={searchField}
            label={chosen && "Wybierz inną osobę"}
            onClear={() => changeQuery("")}
          />
        )}
      </div>
      {chosen ? (
        chosen.children && <small translate="no">{chosen.children.join(", ")}</small>
      ) : (
        <div className={hasFewContacts ? "recipient-people" : "recipient-people many"}>
          {/* The `key` resets the list for each search, so that it starts at the first result. */}
          <div key={query} id={`${id}-list`} role="listbox" aria-label="Osoby">
            <GrowingList items={found} step={15} atLeast={activeIndex + 2}>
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
