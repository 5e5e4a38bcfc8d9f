/**
 * Lets people write a decimal comma in every number field. Browsers in other languages drop it
 * without a word: in an English Chromium, "45,50" would become 4550. They accept a point.
 */
export function acceptDecimalCommas(): void {
  document.addEventListener("beforeinput", (event) => {
    const { data, target } = event;
    const isNumber = target instanceof HTMLInputElement && target.type === "number";
    // Not in a pasted "1,234.50": there, the browser rightly drops the comma.
    if (!isNumber || !data?.includes(",") || data.includes(".") || browserAcceptsCommas()) return;
    event.preventDefault();
    // Unlike a new `value`, this keeps the text around the cursor, and React notices it.
    document.execCommand("insertText", false, data.replace(",", "."));
  });
}

/** Number fields follow the browser's own language, which only their messages tell. */
function browserAcceptsCommas(): boolean {
  const field = { type: "number", max: "0.5", value: "1" };
  const { validationMessage } = Object.assign(document.createElement("input"), field);
  return validationMessage.includes("0,5");
}
