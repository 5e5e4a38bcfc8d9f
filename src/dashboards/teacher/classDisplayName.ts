/** Returns "Klasa 4b" for "4b". Names such as "Orły" stay as they are. */
export const classDisplayName = (name: string) =>
  /^\d.{0,4}$/u.test(name) ? `Klasa ${name}` : name;
