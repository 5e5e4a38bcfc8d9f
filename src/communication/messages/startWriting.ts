/**
 * Moves focus to the first field that is empty or has an unfilled placeholder, otherwise to the
 * message text.
 */
export function startWriting(form: HTMLFormElement): void {
  const fields = ["subject", "body"].map((name) => form.elements.namedItem(name));
  for (const field of fields) {
    if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) continue;
    const [missing] = /\{[a-z]+\}/.exec(field.value) ?? [];
    if (missing === undefined && field.value && field.name === "subject") continue;
    const start = missing ? field.value.indexOf(missing) : 0;
    field.focus();
    field.setSelectionRange(start, start + (missing?.length ?? 0));
    // The list above the field closes only now, which may move the field behind the dialog's head.
    requestAnimationFrame(() => field.labels?.[0]?.scrollIntoView({ block: "nearest" }));
    return;
  }
}
