import type { Role } from "../../core/school/roles";
import { isFamily } from "../../core/school/roles";
import { fromParents } from "./letters/fromParents";
import { fromPupils } from "./letters/fromPupils";
import type { Letter } from "./letters/letter";
import { toClassParents } from "./letters/toClassParents";
import { toParent } from "./letters/toParent";
import { toPupils } from "./letters/toPupils";
import { toWholeSchool } from "./letters/toWholeSchool";
import type {
  MessageTemplate,
  MessageTemplateAudience,
  MessageTemplateSender,
} from "./messageTemplate";
import { templateList } from "./templateList";

export { messageTemplateCategories as categoryLabels } from "./messageTemplate";
export { fillTemplate } from "./placeholders";

const letters: Record<(typeof templateList)[number][0], Letter & { title: string }> = {
  ...toClassParents,
  ...toWholeSchool,
  ...toParent,
  ...toPupils,
  ...fromParents,
  ...fromPupils,
};

export const messageTemplates: readonly MessageTemplate[] = templateList.map(
  ([id, audience, category, tone, sender]) => ({
    id,
    audience,
    category,
    tone,
    ...letters[id],
    ...(sender && { sender }),
  }),
);

/** The label of each placeholder's field. */
export const placeholderLabels: Readonly<Record<string, string>> = {
  uczen: "Imię ucznia",
  klasa: "Klasa",
  data: "Data",
  godzina: "Godzina",
  sala: "Sala",
  nauczyciel: "Podpis nauczyciela",
  przedmiot: "Przedmiot",
  termin: "Termin",
  tematy: "Tematy spotkania",
  zakres: "Zakres materiału",
  miejsce: "Miejsce",
  powrot: "Godzina powrotu",
  koszt: "Koszt",
  rodzic: "Podpis rodzica",
  przyczyna: "Przyczyna",
  odbierajacy: "Osoba odbierająca",
  szkola: "Nazwa szkoły",
  sytuacja: "Opis sytuacji",
  osiagniecie: "Osiągnięcie",
  choroba: "Nazwa choroby",
  od: "Data od",
  do: "Data do",
  zajecia: "Nazwa zajęć",
  wydarzenie: "Nazwa wydarzenia",
  zadanie: "Zadanie",
  zmiana: "Opis zmiany",
  zastepca: "Nauczyciel zastępujący",
  lekcja: "Numer lekcji",
  przybory: "Lista przyborów",
  swietlica: "Godziny świetlicy",
  dyrektor: "Podpis dyrekcji",
  dokument: "Nazwa dokumentu",
  temat: "Temat lekcji",
  praca: "Tytuł pracy lub projektu",
  pytanie: "Twoje pytanie",
  konkurs: "Nazwa konkursu",
  stroj: "Wymagany strój",
  lektura: "Tytuł lektury",
};

/** Who sends the messages written with a template. */
export const templateSender = ({ audience, sender }: MessageTemplate): MessageTemplateSender =>
  sender ?? (audience === "STAFF" ? "PARENT" : "STAFF");

const senderForRole = (role: Role): MessageTemplateSender => (isFamily(role) ? role : "STAFF");

export const audiencesForRole = (role: Role): readonly MessageTemplateAudience[] =>
  senderForRole(role) === "STAFF"
    ? ["PARENT", "CLASS_PARENTS", "STUDENT", "CLASS_STUDENTS", "SCHOOL"]
    : ["STAFF"];

export const templatesForRole = (role: Role, audiences = audiencesForRole(role)) =>
  messageTemplates.filter(
    (template) =>
      templateSender(template) === senderForRole(role) && audiences.includes(template.audience),
  );
