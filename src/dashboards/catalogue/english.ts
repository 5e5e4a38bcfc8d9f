/**
 * English for group names and module descriptions of the catalogue, keyed by the exact Polish
 * text. A key has to match its source in `buildModuleCatalogue` character for character, with the
 * final full stop, so rewording a description there means changing the key here. The record
 * accepts any string as a key, so the type check doesn't notice a key that no longer matches.
 * Group names stay Polish in the catalogue's data, where they also select the colour. The values
 * convey the sense rather than each word: "wpisy", literally entries, becomes "grades" for the
 * gradebook.
 */
export const english: Record<string, string> = {
  "AI i rozwój": "AI and growth",
  Społeczność: "Community",
  "Moje konto": "My account",
  Zarządzanie: "Administration",

  "Przekaż prośbę o rozmowę i sprawdź status własnego zgłoszenia.":
    "Ask to talk to someone and check on your request.",
  "Twoja uporządkowana skrzynka szkolnych informacji.":
    "All your school news, neatly in one place.",
  "Awatar, polski głos i polecenia w jednym miejscu.":
    "An avatar, a Polish voice and commands in one place.",
  "Zajęcia, terminy i zmiany w przejrzystym kalendarzu.":
    "Lessons, due dates and changes in a clear calendar.",
  "Rozmowa i materiały z pomocą AI.": "Chat and materials with the help of AI.",
  "Rozmowy w Twojej szkolnej społeczności.": "Conversations within your school.",
  "Dane konta, bezpieczeństwo i sesje.": "Your account, its security and where you are signed in.",
  "Sprawdź zakres dostępu i limity swojej przestrzeni.":
    "See what your plan includes and its limits.",
  "Ręczne oceny nauczycieli i opublikowane zestawienia dla rodziny.":
    "Final grades set by teachers, and the summaries published to families.",
  "Krótkie ćwiczenia i kolejne własne kroki.": "Short exercises, one step after another.",
  "Przedmioty i wpisy w jednym widoku.": "Subjects and grades in one view.",
  "Terminy, zapis odpowiedzi i wyniki po decyzji nauczyciela.":
    "Dates, saved answers, and results once the teacher has decided.",
  "Wolne terminy, rezerwacje i rozmowy rodziny ze szkołą.":
    "Free slots, bookings and meetings between family and school.",
  "Umiejętności, mocne strony, zadania i historia nauki bez prywatnych rozmów.":
    "Skills, strengths, tasks and learning history, without private chats.",
  "Edukacyjne misje i wspólne odkrycia.": "Learning missions and discoveries to share.",
  "Ćwicz dobre decyzje w cyfrowym świecie.": "Practise good decisions in the digital world.",
  "Wybierz format i zbuduj własny materiał krok po kroku.":
    "Pick a format and build your own material step by step.",
  "Twoje grupy i uczniowie objęci dostępem.": "Your classes and the pupils you can see.",
  "Oddane prace, kryteria i informacja zwrotna.": "Handed-in work, criteria and feedback.",
  "Dane szkoły i postępy bez zgadywania.": "School figures and progress, no guesswork.",
  "Zarządzaj dostępem w swojej szkole.": "Manage who has access at your school.",
  "Polityka szkoły, funkcje i zasady AI.": "School policy, features and rules for AI.",
  "Uporządkuj przenoszenie danych.": "Bring your school’s data in, or take it out.",
  "Sprawdź kto i kiedy wykonał zmianę.": "See who changed what, and when.",
  "Klienci, dostęp do funkcji i licencje.": "Customers, feature access and licences.",
  "Ręczne decyzje, zamknięcie roku, rejestr świadectw i kolejny rok.":
    "Promotion decisions, closing the year, certificates and the next year.",
  "Zgoda placówki, imienne uprawnienia i dane zbiorcze.":
    "Each school’s consent, who has access, and summary figures.",
  "Dane firmy, Stripe, Przelewy24 i Fakturownia.":
    "Company details, Stripe, Przelewy24 and Fakturownia.",
};
