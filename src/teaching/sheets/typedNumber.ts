/** A number as people type it, "2,5" too; not a number for anything else. Nothing typed is null. */
export function typedNumber(text: string): number | null {
  const typed = text.trim();
  return typed ? Number(typed.replace(",", ".")) : null;
}
