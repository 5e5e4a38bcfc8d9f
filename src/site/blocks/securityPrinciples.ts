/*
 * Supplies fixed Polish copy on data access, AI use and privacy as an ordered list, where each
 * entry pairs an icon with a title and a paragraph. There is no logic here, so whoever renders the
 * list gets plain data. The paragraphs make concrete statements about roles, consents, version
 * control and audits, so a change to that behaviour in the product calls for a matching change of
 * wording here.
 */
import type { IconName } from "../../core/kit/iconRegistry";

interface SecurityPrinciple {
  /**
   * Typed as IconName so that a misspelt or unregistered icon is a compile error.
   */
  icon: IconName;
  title: string;
  text: string;
}

/**
 * The readonly type keeps importers from adding, removing or reordering entries, but only at
 * compile time.
 */
export const securityPrinciples: readonly SecurityPrinciple[] = [
  {
    icon: "LockKeyhole",
    title: "Właściwy zakres dostępu",
    text: "Dane każdej szkoły są oddzielone. O tym, co widzisz, decydują na serwerze Twoja rola, przydzielone klasy i powiązanie z dzieckiem. Samo ukrycie przycisku nie byłoby ochroną.",
  },
  {
    icon: "UserRoundCog",
    title: "Nauczyciel zatwierdza",
    text: "Materiał od AI jest tylko propozycją. Nauczyciel sprawdza treść i klucz, udostępnia zadanie klasie i sam decyduje o punktach i komentarzu.",
  },
  {
    icon: "HeartHandshake",
    title: "Prywatność ucznia",
    text: "Rodzic widzi dane swojego dziecka, do których ma prawo. Pełna rozmowa ucznia z tutorem pozostaje prywatna i nie zamienia się w raport dla rodziny.",
  },
  {
    icon: "SlidersHorizontal",
    title: "Zasady AI w szkole",
    text: "Administrator ustala dostępne funkcje, limity i konfigurację. Klucze dostawców pozostają na serwerze. Głos i zdjęcia zadań wymagają osobnych zgód i ustawień.",
  },
  {
    icon: "History",
    title: "Ślad ważnych zmian",
    text: "Ważne operacje trafiają do historii. Kontrola wersji nie pozwala, żeby dwie osoby nadpisały sobie pracę. Wybrane role potwierdzają logowanie drugim składnikiem.",
  },
  {
    icon: "ClipboardCheck",
    title: "Odbiór przed realnymi danymi",
    text: "Zanim szkoła wprowadzi prawdziwe dane, uzgadniamy umowy, zakres przetwarzania, czas przechowywania, postępowanie w razie incydentu i audyty. Nie powołujemy się na certyfikat ministerstwa ani na zakończony pełny audyt.",
  },
];
