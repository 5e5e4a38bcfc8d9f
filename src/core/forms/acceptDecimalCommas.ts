// Lets people write a decimal comma in every number field. Browsers in other languages drop it without
// a word: in an English Chromium, "45,50" would become 4550. They accept a point.

if (typeof document !== "undefined") {
  document.addEventListener("beforeinput", (event) => {
    const { data, target, cancelable } = event;
    if (!cancelable || !isNumberField(target) || !isCommaDropped(data)) return;
    event.preventDefault();
    // Unlike a new `value`, this keeps the text around the cursor, and React notices it.
    document.execCommand("insertText", false, data.replace(",", "."));
  });
  // Some phone keyboards send the whole number at once, which a page can't prevent. Then replace it.
  document.addEventListener("compositionend", ({ data, target }) => {
    if (!isNumberField(target) || !isCommaDropped(data) || target.value.includes(".")) return;
    // If the user has left the field before confirming the number, its comma is still there.
    const entered = target.validity.badInput ? data : data.replace(/[^\d-]/g, "");
    for (const _ of entered) document.execCommand("delete");
    document.execCommand("insertText", false, data.replace(",", "."));
  });
}

const isNumberField = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.type === "number";

/** From a pasted "1,234.50", the browser rightly drops the comma. */
const isCommaDropped = (data: string | null): data is string =>
  Boolean(data?.includes(",") && !data.includes(".") && !browserAcceptsCommas());

/** Number fields follow the browser's own language, which only their messages tell. */
function browserAcceptsCommas(): boolean {
  const field = { type: "number", max: "0.5", value: "1" };
  const { validationMessage } = Object.assign(document.createElement("input"), field);
  return validationMessage.includes("0,5");
}
