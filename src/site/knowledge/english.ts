/**
 * Maps Polish interface texts to their English versions, grouped by the page that shows them. A
 * key has to repeat the Polish text exactly, with its punctuation and the single `…` character, so
 * rewording a page or a guide means changing the key here too. Texts that JSX spreads over several
 * lines are written here as one line, since JSX joins them with single spaces. Headings split into
 * parts have an entry per part: "Dobry pomysł" and "na kolejny krok." together read "A good idea
 * for the next step." The guides' titles and descriptions from `knowledgeGuides` are translated
 * here as well.
 */
export const english: Record<string, string> = {
  // Knowledge base
  "ZROZUMIEĆ. SPRAWDZIĆ. WYKORZYSTAĆ.": "UNDERSTAND. TRY. USE.",
  "Dobry pomysł": "A good idea",
  "na kolejny krok.": "for the next step.",
  "Przewodniki i inspiracje do pracy z VovazEzozer.":
    "Guides and ideas for working with VovazEzozer.",
  "Zobacz przepływ pracy": "See the workflow",
  "Przykłady dla nauczyciela, ucznia i dyrektora, krok po kroku.":
    "Examples for a teacher, a pupil and a head, step by step.",
  "AI z zasadami": "AI with rules",
  "Kontrola człowieka, prywatność i świadome korzystanie z narzędzi.":
    "People in control, privacy and knowing what the tools do.",
  "Zaplanuj pilotaż": "Plan a pilot",
  "Etapy, zakres i warunki przygotowania placówki.":
    "The stages, the scope and how a school prepares.",
  "Czytaj więcej": "Read more",
  "Inspiracje do nauki i współpracy": "Ideas for learning and working together",
  "Wczytuję artykuły…": "Loading articles…",
  "Przeczytaj artykuł": "Read the article",
  "Nie udało się otworzyć artykułu": "The article couldn’t be opened",
  "Wróć do bazy wiedzy": "Back to the knowledge base",

  // Help
  "Gdzie szukać pomocy, gdy nie możesz się zalogować lub chcesz coś zgłosić.":
    "Where to turn when you can’t sign in or want to report something.",
  "Jak możemy pomóc?": "How can we help?",
  "Dostęp do szkoły": "Access to your school",
  "Kod szkoły i dane konta otrzymasz od administratora placówki. Jeśli nie możesz się zalogować, sprawdź kod szkoły lub poproś administratora o pomoc.":
    "Your school’s administrator gives you the school code and your account details. If you can’t sign in, check the school code or ask the administrator for help.",
  Zgłoszenia: "Requests and reports",
  "Po zalogowaniu otwórz Pomoc i zgłoszenia. W sprawach dotyczących bezpieczeństwa dziecka skontaktuj się bezpośrednio z zaufanym dorosłym lub szkołą. W bezpośrednim zagrożeniu zadzwoń pod 112.":
    "For technical problems and suggestions, sign in and open Help and requests. If a child’s safety is at stake, speak directly to an adult you trust or to the school. In immediate danger call 112.",
  "Wróć do strony głównej": "Back to the home page",

  // No page
  "404 · TEJ STRONY TU NIE MA": "404 · THIS PAGE ISN’T HERE",
  "Znajdźmy właściwy kierunek.": "Let’s find the right way.",
  "Adres mógł się zmienić. Wróć do strony głównej lub poznaj katalog funkcji.":
    "The address may have changed. Go back to the home page or look through the features.",
};
