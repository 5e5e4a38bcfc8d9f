/** Tab storage as browsers implement it: entries are the object's own keys. */
export function tabEntries(entries: Record<string, string> = {}): Record<string, string> {
  return Object.defineProperties(entries, {
    getItem: { value: (key: string) => entries[key] ?? null },
    setItem: { value: (key: string, value: string) => Object.assign(entries, { [key]: value }) },
    removeItem: { value: (key: string) => delete entries[key] },
  });
}
