/** The first letters of a sender's name; what follows a middle dot is no part of it. */
export function senderInitials(name: string): string {
  const [own = ""] = name.split("·");
  const letters = own.split(/\s+/).map(([...word]) => word[0] ?? "");
  return letters.slice(0, 3).filter(Boolean).slice(0, 2).join("").toUpperCase() || "?";
}
