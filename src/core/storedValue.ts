/**
 * A text that this device keeps for whoever uses it: with a value stores it, and answers what now
 * holds. Blocked or full storage only means that it is forgotten.
 */
export function storedValue(key: string, value?: string): string {
  try {
    if (value === undefined) return localStorage.getItem(key) ?? "";
    localStorage.setItem(key, value);
  } catch {
    // The caller goes on with what it holds in memory.
  }
  return value ?? "";
}
