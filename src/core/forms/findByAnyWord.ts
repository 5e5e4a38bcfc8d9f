import { foldName } from "../search/searchText";

// In a closed select, browsers compare typed letters only with the start of each option. A typed
// surname would choose another pupil, so this compares them with every word.

/** Browsers start a new search after this pause, in milliseconds. */
const PAUSE = 1000;

let typed = "";
let last: KeyboardEvent | undefined;

if (typeof document !== "undefined") {
  document.addEventListener("keydown", (event) => {
    const { target: select, key, ctrlKey, altKey, metaKey, timeStamp } = event;
    const isShortcut = metaKey || (ctrlKey && !altKey);
    if (!(select instanceof HTMLSelectElement) || key.length !== 1 || isShortcut) return;
    const goesOn = last?.target === select && timeStamp - last.timeStamp < PAUSE;
    typed = goesOn ? typed + key : key;
    last = event;
    // Only the browser tells "5+" from "5", and finds the next option if a letter is repeated.
    const words = foldName(typed).split(" ");
    if (typed.length < 2 || !foldName(key)) return;

    const options = [...select.options].filter(({ disabled }) => !disabled);
    const start = typed.toLowerCase();
    if (options.some(({ label }) => label.toLowerCase().startsWith(start))) return;
    const found = options.find(({ label }) => {
      const name = ` ${foldName(label)}`;
      return words.every((word) => name.includes(` ${word}`));
    });
    if (!found || found.selected) return;
    found.selected = true;
    select.dispatchEvent(new Event("input", { bubbles: true }));
    select.dispatchEvent(new Event("change", { bubbles: true }));
  });
}
