import { findTyped, isCharacter, TypedText } from "./findTyped";

// In a closed select, browsers compare typed letters only with the start of each option, and go on
// from the selected one: a surname could select another pupil, and a 3 after a 4 the "3+". So this
// selects instead. An open list is left to the browser.

const typed = new TypedText();
let last: HTMLSelectElement | undefined;

if (typeof document !== "undefined") {
  document.addEventListener("keydown", (event) => {
    const { target: select, key } = event;
    if (!(select instanceof HTMLSelectElement)) return;
    // After "4" and an arrow, a "5" isn't "45".
    if (/^(Arrow|Page|Home|End)/.test(key)) last = undefined;
    const before = select === last ? typed.before(event) : "";
    const isCorrection = key === "Backspace" && before !== "";
    // The browser opens the list with a space.
    if (!isCorrection && (!isCharacter(event) || (key === " " && !before))) return;
    event.preventDefault();
    const text = isCorrection ? before.slice(0, -1) : before + key;
    typed.keep(text, event);
    last = select;
    if (!text) return;

    const [selected] = select.selectedOptions;
    const enabled = [...select.options].filter(({ disabled }) => !disabled);
    const find = (options: readonly HTMLOptionElement[]) => {
      const labels = options.map(({ label }) => label);
      return options[findTyped(labels, text, selected ? options.indexOf(selected) : -1)];
    };
    const found =
      // "nie" is "Nieobecny", and not the empty option "Nie odnotowano" above it.
      find(enabled.filter(({ value }) => value)) ??
      find(enabled) ??
      // The first letter of a pupil who isn't in the list has already selected another one.
      (select.required && text.length > 1 ? enabled.find(({ value }) => !value) : undefined);
    if (!found || found === selected) return;
    found.selected = true;
    select.dispatchEvent(new Event("input", { bubbles: true }));
    select.dispatchEvent(new Event("change", { bubbles: true }));
  });
}
