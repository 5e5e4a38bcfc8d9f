/**
 * Maps Polish texts of the site's blocks to their English versions, with the full Polish sentence
 * as the key. A key has to equal the text in the component or data character for character,
 * including punctuation. Rewording "Czy AI już działa?" in generalFaq.ts, for instance, means
 * changing the key here as well. The compiler can't help with that, because Record<string, string>
 * accepts any key. Texts that differ slightly need entries of their own, as the two descriptions
 * of a classroom ready for lessons show. The translations are free rather than literal, so check
 * the meaning and not the word order.
 */
export const english: Record<string, string> = {
  "Ścieżka strony": "Breadcrumb",
  "Wybierz swoją perspektywę": "Choose your point of view",
  "Poznaj działanie": "See how it works",
  "Kontrola człowieka": "People in control",
  "Komputer i telefon": "Computer and phone",
  "Szkoła i rodzina": "School and family",

  // Invitation
  "DOBRY POCZĄTEK ZACZYNA SIĘ OD ROZMOWY": "A GOOD START BEGINS WITH A CONVERSATION",
  "Porozmawiajmy o Twoich możliwościach.": "Let’s talk about what you could do.",
  "Opisz, czego potrzebujesz. Razem ustalimy zakres prezentacji i wdrożenia.":
    "Tell us what you need. Together we’ll decide what to show and how to begin.",

  // Questions
  "Dobrze wiedzieć przed pierwszym krokiem": "Good to know before the first step",
  "Konkretne odpowiedzi na najczęstsze pytania.": "Straight answers to what people ask most.",
  "Czym jest VovazEzozer?": "What is VovazEzozer?",
  "To platforma Corvanta, która łączy organizację szkoły, komunikację, materiały do lekcji i naukę krok po kroku. Działa w przeglądarce i w aplikacji na Androida. Podczas prezentacji pokazujemy ją na przykładowej szkole.":
    "It is Corvanta’s platform for running a school, staying in touch, preparing lessons and learning step by step. It works in the browser and in an Android app. In a demo we show it with an example school.",
  "Czy mogę korzystać indywidualnie, bez szkoły?": "Can I use it on my own, without a school?",
  "Tak. Osobno przygotowaliśmy ofertę dla szkół, dla nauczycieli i dla rodzin. Własna przestrzeń nie daje jednak wglądu w dane żadnej szkoły: do tego potrzebne jest konto w tej szkole.":
    "Yes. There are separate plans for schools, for teachers and for families. Your own space doesn’t open any school’s data, though: for that, you need an account at the school.",
  "Czy AI już działa?": "Is the AI already working?",
  "Ekrany i przebieg pracy są gotowe. Zanim model zacznie odpowiadać, trzeba wybrać dostawcę, limity i zasady szkoły. Własne materiały, dziennik i gotowe ćwiczenia działają bez AI.":
    "The screens and the steps are ready. Before a model can answer, somebody has to choose a provider, limits and the school’s rules. Your own materials, the gradebook and the prepared exercises work without AI.",
  "Jak mogę zobaczyć system?": "How can I see it?",
  "Wyślij prośbę o prezentację i napisz, kim jesteś i czego potrzebujesz. Jeśli masz już konto, po prostu się zaloguj. Aplikacja na Androida ma stronę pobierania, na której widać, czy jest już dostępna.":
    "Ask for a demo and tell us who you are and what you need. If you already have an account, just sign in. The Android app has a download page, which says whether it is available yet.",
  "Czy od razu zastąpi nasz dziennik elektroniczny?":
    "Will it replace our e-register straight away?",
  "Nie od razu. Pełna zamiana wymaga przejrzenia procedur szkoły, dokumentów i sposobu przeniesienia danych, a na końcu odbioru. Dlatego zaczynamy od uzgodnionego pilotażu.":
    "Not straight away. A full change means going through the school’s procedures, its documents and how its data will move, and a final sign-off. That is why we begin with an agreed pilot.",

  // Principles
  "Właściwy zakres dostępu": "The right access for each",
  "Dane każdej szkoły są oddzielone. O tym, co widzisz, decydują na serwerze Twoja rola, przydzielone klasy i powiązanie z dzieckiem. Samo ukrycie przycisku nie byłoby ochroną.":
    "Each school’s data is kept apart. What you see is decided on the server by your role, your classes and your link to a child. Merely hiding a button would protect nothing.",
  "Nauczyciel zatwierdza": "The teacher approves",
  "Materiał od AI jest tylko propozycją. Nauczyciel sprawdza treść i klucz, udostępnia zadanie klasie i sam decyduje o punktach i komentarzu.":
    "What AI writes is only a proposal. The teacher checks the content and the answers, gives the task to the class and decides on marks and comments.",
  "Prywatność ucznia": "Pupils’ privacy",
  "Rodzic widzi dane swojego dziecka, do których ma prawo. Pełna rozmowa ucznia z tutorem pozostaje prywatna i nie zamienia się w raport dla rodziny.":
    "Parents see only their own child’s data, as far as they are entitled to. A pupil’s full conversation with the tutor stays private and never becomes a report for the family.",
  "Zasady AI w szkole": "The school’s rules for AI",
  "Administrator ustala dostępne funkcje, limity i konfigurację. Klucze dostawców pozostają na serwerze. Głos i zdjęcia zadań wymagają osobnych zgód i ustawień.":
    "The administrator decides on features, limits and settings. Providers’ keys stay on the server. Voice and photos of exercises need separate consents and settings.",
  "Ślad ważnych zmian": "A record of important changes",
  "Ważne operacje trafiają do historii. Kontrola wersji nie pozwala, żeby dwie osoby nadpisały sobie pracę. Wybrane role potwierdzają logowanie drugim składnikiem.":
    "Important changes are kept in a history. Version control stops two people from overwriting each other’s work. Some roles need two-step verification to sign in.",
  "Odbiór przed realnymi danymi": "Sign-off before real data",
  "Zanim szkoła wprowadzi prawdziwe dane, uzgadniamy umowy, zakres przetwarzania, czas przechowywania, postępowanie w razie incydentu i audyty. Nie powołujemy się na certyfikat ministerstwa ani na zakończony pełny audyt.":
    "Before a school enters real data we agree on contracts, what is processed, how long it is kept, what happens after an incident, and audits. We claim neither a ministry certificate nor a completed full audit.",

  // Pictures
  "Budynek nowoczesnej szkoły podstawowej": "A modern primary school building",
  "Jasna, nowoczesna sala lekcyjna": "A bright, modern classroom",
  "Sala lekcyjna przygotowana do zajęć": "A classroom ready for the lesson",
  "Nowoczesna sala lekcyjna przygotowana do zajęć": "A modern classroom ready for the lesson",
};
