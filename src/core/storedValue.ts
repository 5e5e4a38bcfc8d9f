/**
 * Reads a text that this browser keeps for all its users, or stores `value` if it is given. Does
 * nothing if storage is blocked or full.
 */
export function storedValue(key: string, value?: string): string {
  try {
    if (value === undefined) return localStorage.getItem(key) ?? "";
    localStorage.setItem(key, value);
  } catch {
    // The caller still has it in memory.
  }
  return value ?? "";
}
