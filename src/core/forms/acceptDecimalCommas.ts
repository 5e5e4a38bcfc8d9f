/**
 * Lets people write a decimal comma in every number field. Browsers in other languages drop it
 * without a word: in an English Chromium, "45,50" would become 4550. They accept a point.
 */
export function acceptDecimalCommas(): void {
  document.addEventListener("beforeinput", (event) => {
    const { data, target } = event;
    if (!data?.includes(",")) return;
    if (!(target instanceof HTMLInputElement) || target.type !== "number") return;
    if (browserAcceptsCommas()) return;
    event.preventDefault();
    // Unlike a new `value`, this keeps the text around the cursor, and React notices it.
    document.execCommand("insertText", false, data.replace(",", "."));
  });
}

/** Number fields follow the browser's own language, which only their messages tell. */
function browserAcceptsCommas(): boolean {
  const field = document.createElement("input");
  field.type = "number";
  field.max = "0.5";
  field.value = "1";
  return field.validationMessage.includes("0,5");
}
