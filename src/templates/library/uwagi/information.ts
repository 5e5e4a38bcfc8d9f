/*
 * Lists the neutral notes to parents, which report a fact rather than praise or reprimand. Each
 * entry is a call to pupilNote that supplies only what differs: id, title, description, statement
 * and extra keywords. The audience, fields, layout and closing sentence come from pupilNote, so
 * the notes stay uniform and a change of layout is made there. The calls run once, when the module
 * loads, and templates.ts places the results between praise and remarks.
 */
import type { TemplateRecord } from "../templatesOf";
import { pupilNote } from "./pupilNote";

/**
 * After the group come four strings in a row: id, title, description and statement. Swapping two
 * of them still compiles, so their order needs care. Title and description are also keys in
 * english.ts, while the statement appears only in the note. Statements that promise something
 * "poniżej" rely on pupilNote placing {{szczegoly}} directly after them. That field is optional,
 * so those texts also allow for it being empty: "informacja-zaleglosci", for instance, says the
 * dates follow below or in a separate message.
 */
export const information: readonly TemplateRecord[] = [
  pupilNote(
    "informacje",
    "informacja-brak-pracy-domowej",
    "Informacja o braku pracy domowej",
    "Rzeczowo zawiadamia rodziców o niewykonanym zadaniu i terminie jego uzupełnienia.",
    "Praca domowa nie została wykonana. Można ją uzupełnić w terminie uzgodnionym z nauczycielem, a gdy jest już ustalony — podanym poniżej. Jeżeli była obowiązkowa, zasady oceniania z danego przedmiotu określają, czy jej brak oznacza nieprzygotowanie do zajęć.",
    ["praca domowa", "zadanie domowe", "brak zadania"],
  ),
  pupilNote(
    "informacje",
    "informacja-nieprzygotowanie",
    "Informacja o nieprzygotowaniu do zajęć",
    "Gdy na lekcji zabrakło zeszytu, podręcznika, przyborów lub stroju sportowego.",
    "Dziecko nie miało na zajęciach potrzebnych przyborów, podręcznika lub stroju sportowego. Proszę o pomoc w codziennym sprawdzaniu plecaka według planu lekcji.",
    ["brak przyborów", "strój na wf", "nieprzygotowanie"],
  ),
  pupilNote(
    "informacje",
    "informacja-spoznienia",
    "Informacja o powtarzających się spóźnieniach",
    "Gdy uczeń często przychodzi po dzwonku na pierwszą lub kolejne lekcje.",
    "Dziecko w ostatnim czasie kilkakrotnie spóźniło się na zajęcia. Trudniej mu wtedy włączyć się w lekcję, a spóźnienia odnotowuje się we frekwencji. Proszę o wspólne poszukanie rozwiązania.",
    ["spóźnienia", "punktualność", "frekwencja"],
  ),
  pupilNote(
    "informacje",
    "informacja-zaleglosci",
    "Informacja o zaległościach do uzupełnienia",
    "Podaje rodzicom, które prace lub sprawdziany trzeba nadrobić, i proponuje terminy.",
    "Po nieobecności lub z powodu nieoddanych prac powstały zaległości, które trzeba uzupełnić. Ich zakres i proponowane terminy podaję poniżej lub w osobnej wiadomości. Chętnie pomogę zaplanować nadrabianie materiału.",
    ["zaległości", "nadrobienie materiału", "sprawdzian do napisania"],
  ),
  pupilNote(
    "informacje",
    "informacja-samopoczucie",
    "Informacja o złym samopoczuciu dziecka w szkole",
    "Mówi rodzicom, że dziecko źle się poczuło, i co zrobiła szkoła.",
    "Dziecko zgłosiło w szkole złe samopoczucie. O podjętych działaniach, na przykład wezwaniu pielęgniarki szkolnej lub rodzica, piszę poniżej albo informuję telefonicznie. Proszę obserwować dziecko w domu.",
    ["samopoczucie", "zdrowie", "pielęgniarka"],
  ),
  pupilNote(
    "informacje",
    "informacja-poprawa-zachowania",
    "Informacja o poprawie zachowania",
    "Dobra wiadomość dla rodziców po wcześniejszych trudnościach.",
    "W ostatnim czasie widać wyraźną poprawę zachowania: przestrzeganie ustalonych zasad, lepszą współpracę i spokojniejsze reakcje. Dziękuję Państwu za wsparcie w domu.",
    ["poprawa", "postęp w zachowaniu", "informacja zwrotna"],
  ),
  pupilNote(
    "informacje",
    "informacja-prosba-o-kontakt",
    "Informacja z prośbą o kontakt z wychowawcą",
    "Krótkie zaproszenie do rozmowy lub na spotkanie, bez podawania szczegółów w treści.",
    "Proszę Państwa o kontakt z wychowawcą w sprawie dziecka: przez wiadomość w aplikacji lub podczas konsultacji. Szczegóły najlepiej omówić w rozmowie.",
    ["kontakt", "spotkanie", "rozmowa z rodzicem"],
  ),
];
