/**
 * Lists the legal pages' addresses, which without the slash select a document.
 */
export const legalDocumentLinks = [
  { path: "/regulamin", label: "Regulamin" },
  { path: "/prywatnosc", label: "Prywatność" },
  { path: "/cookies", label: "Cookies" },
  { path: "/odstapienie", label: "Odstąpienie i reklamacje" },
] as const;
