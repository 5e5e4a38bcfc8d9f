/** Reads a text that this browser keeps for all its users; empty if there is none. */
export function storedValue(key: string): string {
  try {
    return localStorage.getItem(key) ?? "";
  } catch {
    // Storage is blocked.
    return "";
  }
}

/** Stores a text for all users of this browser. Does nothing if storage is blocked or full. */
export function storeValue(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
  } catch {
    // The value is lost at the next reload.
  }
}
