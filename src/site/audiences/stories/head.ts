/*
 * Supplies the Polish marketing copy addressed to a school's management as one constant object,
 * with no functions and no logic. The text runs from a two-part headline and intro through three
 * moments of a working day, a worked scenario, benefits and questions, and closes with the limits
 * of the offer and a call to action. The import is type-only, so it vanishes when compiled and
 * this module loads nothing from audiencePages at run time, even if that module imports the story
 * back.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * The annotation makes the compiler check the literal, so a misspelled or extra key fails the
 * build, but it can't check that the prose agrees with itself. Substitutions come up in the day,
 * the example and the benefits: saving one informs pupils, parents and both teachers, while a
 * clash with another lesson blocks the save. Change that rule in one place and the others need the
 * same edit. Each faq entry is a pair read by position, question first and answer second, so
 * swapping them would still compile as two strings.
 */
export const head: AudienceStory = {
  heading: "Widzisz szkołę.",
  accent: "Planujesz jej rozwój.",
  intro:
    "Jeden ekran pokazuje frekwencję, sprawy po terminie i uczniów, którym warto pomóc wcześniej. Ustalasz zastępstwa, przydzielasz zadania pracownikom, a na koniec zamykasz rok szkolny i pobierasz jego archiwum. Zasady AI dla całej szkoły też wyznaczasz Ty.",
  features: [
    "rok-szkolny",
    "raporty",
    "plan-zastepstwa",
    "frekwencja",
    "konsultacje",
    "uprawnienia",
    "komunikacja",
    "sieci-szkol",
    "rozliczenia",
    "generator-lekcji",
    "wdrozenie",
  ],
  day: [
    {
      moment: "Początek dnia",
      title: "Najpierw to, co pilne.",
      text: "Widzisz zadania po terminie, nowe zgłoszenia bezpieczeństwa i klasy, w których spadła frekwencja.",
    },
    {
      moment: "Praca szkoły",
      title: "Jedna zmiana dociera do wszystkich.",
      text: "Gdy zapiszesz zastępstwo, dowiedzą się o nim uczniowie, rodzice i obaj nauczyciele.",
    },
    {
      moment: "Rozwój",
      title: "Masz o czym rozmawiać z radą.",
      text: "Raport obejmuje ostatnie trzydzieści dni i można go pobrać w PDF. Wnioski zostawia ludziom.",
    },
  ],
  example: {
    title: "Zastępstwo bez kolizji",
    prompt: "„Nauczycielka matematyki jest dziś chora. Kto może wejść do 4a na trzeciej lekcji?”",
    result: [
      "Otwierasz lekcję w planie tygodnia i widzisz nauczycieli przypisanych do tej klasy.",
      "Wybierasz osobę i salę. Jeśli koliduje to z inną lekcją, system ją wskaże i nie zapisze zmiany.",
      "Zastępujący nauczyciel ma tę lekcję w swoim planie i sprawdza na niej obecność.",
    ],
  },
  benefits: [
    {
      icon: "CalendarDays",
      title: "Jeden aktualny plan",
      text: "Zastępstwa i odwołane lekcje są w tym samym planie, do którego zaglądają uczniowie.",
    },
    {
      icon: "SlidersHorizontal",
      title: "AI na Twoich zasadach",
      text: "Rozmowy, głos i analizę zdjęć dopuszczasz osobno dla każdej grupy wieku.",
    },
    {
      icon: "ChartNoAxesCombined",
      title: "Pomoc w porę",
      text: "Stałe, jawne reguły wskazują uczniów z niskimi ocenami, wieloma nieobecnościami lub uwagami.",
    },
  ],
  faq: [
    [
      "Czy system zastąpi wszystkie moduły naszego dziennika elektronicznego?",
      "Nie wszystkie. VovazEzozer ma oceny, frekwencję, plan, klasyfikację i archiwum roku, ale nie drukuje urzędowych świadectw ani nie składa kwalifikowanego podpisu. Przed startem wspólnie ustalamy, co przejmuje, a co zostaje w obecnym dzienniku.",
    ],
    [
      "Kto kontroluje AI w szkole?",
      "Dyrekcja i administrator szkoły. Mogą całkiem wyłączyć AI, ustalić najniższy wiek ucznia i ograniczyć głos lub zdjęcia. Uczeń potrzebuje do tego zgody rodzica lub opiekuna.",
    ],
    [
      "Czy możemy wdrażać system etapami?",
      "Tak. Na początek wystarczy jedna klasa i kilkoro nauczycieli. Kolejne konta dodasz, kiedy uznasz, że warto.",
    ],
    [
      "Czy inne szkoły zobaczą nasze dane?",
      "Nie, dane każdej szkoły są oddzielone. Organ prowadzący zobaczy liczby zbiorcze dopiero po zgodzie dyrekcji, którą można cofnąć.",
    ],
    [
      "Co przygotować przed pracą na prawdziwych danych?",
      "Umowę i zakres przetwarzania danych, czas ich przechowywania, listę osób z uprawnieniami oraz sposób działania w razie incydentu. Potem wczytasz listę uczniów: system sprawdzi ją, zanim powstanie pierwsze konto.",
    ],
  ],
  scope:
    "System nie wylicza promocji ani ocen rocznych: decyzję wpisuje uprawniona osoba. Zakres wdrożenia i odpowiedzialność stron określa umowa.",
  cta: "Umów prezentację dla dyrekcji",
};
