/** The possible recipients of a template. */
export const messageTemplateAudiences = {
  PARENT: "Do rodzica",
  CLASS_PARENTS: "Do rodziców klasy",
  STUDENT: "Do ucznia",
  CLASS_STUDENTS: "Do uczniów klasy",
  STAFF: "Do wychowawcy lub sekretariatu",
  SCHOOL: "Do społeczności szkoły",
} as const;

export const messageTemplateCategories = {
  wywiadowka: "Wywiadówka",
  zebranie: "Zebrania",
  nieobecnosc: "Nieobecność",
  pochwala: "Pochwała",
  zachowanie: "Zachowanie",
  oceny: "Oceny",
  wycieczka: "Wycieczka",
  zgoda: "Zgody",
  ogloszenie: "Ogłoszenia",
  organizacja: "Organizacja",
  wydarzenie: "Wydarzenia",
  zdrowie: "Zdrowie",
  bezpieczenstwo: "Bezpieczeństwo",
  konsultacje: "Konsultacje",
} as const;

export type MessageTemplateAudience = keyof typeof messageTemplateAudiences;
export type MessageTemplateCategory = keyof typeof messageTemplateCategories;
export type MessageTemplateSender = "PARENT" | "STUDENT" | "STAFF";

export interface MessageTemplate {
  id: string;
  audience: MessageTemplateAudience;
  category: MessageTemplateCategory;
  tone: "formalny" | "neutralny" | "cieply";
  title: string;
  subject: string;
  body: string;
  /** The placeholders in the subject and the text, in the order of their fields. */
  placeholders: readonly string[];
  /** For messages to staff: who sends them. If missing, it is a parent. */
  sender?: Exclude<MessageTemplateSender, "STAFF">;
}
