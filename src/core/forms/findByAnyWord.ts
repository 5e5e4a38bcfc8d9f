import { foldName, hasTypedWords } from "../search/searchText";

// In a closed select, browsers compare typed letters only with the start of each option. A typed
// name could choose another person, so this compares them with every word.

/** Browsers start a new search after this pause, in milliseconds. */
export const TYPING_PAUSE = 1000;

/** Whether the text is empty or one letter, maybe repeated. */
export const isOneLetter = (text: string) => /^(.?)\1*$/.test(text);

let typed = "";
let last: KeyboardEvent | undefined;

if (typeof document !== "undefined") {
  document.addEventListener("keydown", (event) => {
    const { target: select, key, ctrlKey, altKey, metaKey, timeStamp } = event;
    const isShortcut = metaKey || (ctrlKey && !altKey);
    if (!(select instanceof HTMLSelectElement) || isShortcut) return;
    if (key === "Backspace") typed = typed.slice(0, -1);
    if (key.length !== 1) return;
    const goesOn = last?.target === select && timeStamp - last.timeStamp < TYPING_PAUSE;
    typed = goesOn ? typed + key : key;
    last = event;

    const options = [...select.options].filter(({ disabled }) => !disabled);
    const start = typed.toLowerCase();
    // Keyboards have no key for the minus sign of a "5−".
    const labelOf = ({ label }: HTMLOptionElement) => label.toLowerCase().replace("−", "-");
    let found = options.find((option) => labelOf(option) === start);
    // Browsers search on from the selected option: after "4", a typed "3" would select "3+".
    if (found) event.preventDefault();
    else if (typed.length < 2 || !foldName(key)) return;
    found ??=
      options.find((option) => labelOf(option).startsWith(start)) ??
      options.find(({ label }) => hasTypedWords(label, typed));
    // The first letter of a pupil who isn't in the list has already selected another one. Only the
    // browser finds the next option if a letter is repeated.
    if (select.required && !isOneLetter(start)) found ??= options.find(({ value }) => !value);
    if (!found || found.selected) return;
    found.selected = true;
    select.dispatchEvent(new Event("input", { bubbles: true }));
    select.dispatchEvent(new Event("change", { bubbles: true }));
  });
}
