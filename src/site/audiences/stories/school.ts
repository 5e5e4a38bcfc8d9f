/*
 * Holds the Polish copy for a school that considers adopting the platform, as static data checked
 * against the shared story type. It starts with the gain from entering things once, follows a
 * gradual introduction, shows one case that passes from teacher to pupil to parent, and ends with
 * conditions. The cautious parts matter as much as the promises: the pilot, the separate agreement
 * on moving grades and the contract are named in several fields, so they have to be edited as a
 * set.
 */
import type { AudienceStory } from "../audiencePages";

/**
 * The three entries under day are stages of an introduction here, not hours: preparation, pilot,
 * extension. Their order carries meaning, because the third relies on conclusions from the second.
 * The example also runs in sequence, from the lesson on fractions to the pupil's practice to the
 * parent's few minutes at home, which is what its title announces. The answers set limits that
 * other texts must not exceed: ready lessons cover grades 1–8, the CSV file brings in pupils and
 * guardians, and grades and attendance need separate arrangements.
 */
export const school: AudienceStory = {
  heading: "Jedna szkolna codzienność.",
  accent: "Wspólne możliwości.",
  intro:
    "Nauczyciel wpisuje ocenę raz, a uczeń i rodzic widzą ją u siebie. Obok dziennika są gotowe lekcje, ćwiczenia, sprawdziany i wzory szkolnych pism. Nie trzeba używać wszystkiego: szkoła zaczyna od tego, co dziś zabiera jej najwięcej czasu.",
  features: [
    "dziennik",
    "rok-szkolny",
    "plan-zastepstwa",
    "frekwencja",
    "konsultacje",
    "generator-lekcji",
    "zadania-ocenianie",
    "sprawdziany-online",
    "ai-tutor",
    "komunikacja",
    "uprawnienia",
    "rozliczenia",
    "wdrozenie",
  ],
  day: [
    {
      moment: "Przygotowanie",
      title: "Ustalamy, co ma się zmienić.",
      text: "Rozmawiamy o potrzebach, danych i osobach odpowiedzialnych. Potem powstają klasy i pierwsze konta.",
    },
    {
      moment: "Pilotaż",
      title: "Mała grupa sprawdza to na co dzień.",
      text: "Wybrana klasa i jej nauczyciele pracują w uzgodnionym zakresie. Mówią też, co im przeszkadza.",
    },
    {
      moment: "Rozszerzenie",
      title: "Dołączają kolejne klasy.",
      text: "O następnym kroku decyduje szkoła, kiedy zna już wnioski z pilotażu.",
    },
  ],
  example: {
    title: "Od lekcji do kuchennego stołu",
    prompt:
      "„Klasa 5a myli ułamki. Chcę wrócić do nich na lekcji i podpowiedzieć rodzicom, jak mogą pomóc w domu.”",
    result: [
      "Nauczycielka wybiera gotowy scenariusz o ułamkach i zadaje pracę domową na właściwym poziomie.",
      "Uczeń ćwiczy w swoim tempie i prosi o wskazówki, kiedy ich potrzebuje.",
      "Rodzic widzi, jak idą ćwiczenia, i dostaje pomysł na kilka wspólnych minut bez ekranu.",
    ],
  },
  benefits: [
    {
      icon: "Layers",
      title: "Jeden wpis wystarczy",
      text: "Ocena, obecność i zmiana w planie trafiają do wszystkich, których dotyczą.",
    },
    {
      icon: "MonitorSmartphone",
      title: "Sprzęt, który już masz",
      text: "VovazEzozer działa w przeglądarce na komputerze, tablecie i telefonie.",
    },
    {
      icon: "Users",
      title: "Każdemu jego widok",
      text: "Uczeń, rodzic, nauczyciel i dyrektor zaczynają dzień od własnego ekranu.",
    },
  ],
  faq: [
    [
      "Dla jakich szkół jest VovazEzozer?",
      "Dla podstawowych i ponadpodstawowych: dziennik, plan i wiadomości działają w nich tak samo. Gotowe lekcje i ćwiczenia są jednak dla klas 1–8. Szkoła ponadpodstawowa znajdzie w bibliotece tylko pojedyncze tematy.",
    ],
    [
      "Czy cała szkoła musi przejść od razu?",
      "Nie. Pilotaż może objąć jedną klasę albo jeden zespół nauczycieli. Gdzie w tym czasie szkoła prowadzi oficjalną dokumentację, ustalamy przed startem.",
    ],
    [
      "Jakiego sprzętu potrzebujemy?",
      "Komputera, tabletu lub telefonu z aktualną przeglądarką i internetem. Do pracy z całą klasą przyda się projektor, a do papierowych kart odpowiedzi drukarka i telefon nauczyciela.",
    ],
    [
      "Czy przeniesiemy dane z obecnego systemu?",
      "Listę uczniów i opiekunów wczytasz z pliku CSV. Zanim system cokolwiek zapisze, wskaże błędne wiersze. Przeniesienie ocen i frekwencji wymaga osobnych ustaleń.",
    ],
    [
      "Jak rodziny dostają dostęp?",
      "Szkoła zakłada konta rodziców i łączy je z dziećmi, a uczniom może wydrukować karty logowania. Na jakich warunkach korzystają rodziny, zapisujemy w umowie ze szkołą.",
    ],
  ],
  scope:
    "VovazEzozer nie zastępuje z dnia na dzień dokumentacji, którą szkoła musi prowadzić. Zakres, terminy i odpowiedzialność ustalamy przed startem i zapisujemy w umowie.",
  cta: "Porozmawiajmy o Twojej szkole",
};
