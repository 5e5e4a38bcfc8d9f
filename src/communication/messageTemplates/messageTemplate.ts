/** To whom a ready-made message is written. */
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
  /** The keys in the subject and the body, in the order in which their values are asked for. */
  placeholders: readonly string[];
  /** Only where staff is written to, and not everywhere there: see `templateSender`. */
  sender?: Exclude<MessageTemplateSender, "STAFF">;
}
