export const english: Record<string, string> = {
  // Categories
  "Zgody i oświadczenia rodziców": "Parents’ consents and statements",
  "Zgody, upoważnienia do odbioru dziecka, usprawiedliwienia i oświadczenia rodziców.":
    "Consents, permission to collect a child, absence notes and statements by parents.",
  "Wnioski i deklaracje": "Applications and declarations",
  "Zwolnienia z zajęć, religia i etyka, edukacja domowa, egzaminy, legitymacja i świetlica.":
    "Exemptions from lessons, religion and ethics, home education, exams, pupil ID cards and after-school care.",
  "Zaświadczenia, potwierdzenia, pisma, dyplomy i rejestry.":
    "Certificates, confirmations, letters, diplomas and registers.",
  "Decyzje i zarządzenia dyrektora": "The head teacher’s decisions and orders",
  "Decyzje administracyjne, zarządzenia, komisje egzaminacyjne i zawiadomienia.":
    "Administrative decisions, orders, exam panels and notifications.",
  "Rada pedagogiczna": "Teachers’ council",
  "Protokoły zebrań i egzaminów, uchwały, porządek obrad i listy obecności.":
    "Minutes of meetings and exams, resolutions, agendas and attendance lists.",
  "Wycieczki i wyjścia": "Trips and outings",
  "Karta wycieczki, lista uczestników, regulamin, program, instruktaż i rozliczenie.":
    "Trip form, list of participants, rules, programme, safety briefing and accounts.",
  "Wychowawca klasy": "Form tutor",
  "Pisma do rodziców, plan pracy wychowawczej, godziny wychowawcze i zebrania.":
    "Letters to parents, the tutor’s plan for the year, form time and meetings.",
  "Pomoc psychologiczno-pedagogiczna": "Learning and wellbeing support",
  "WOPFU, IPET, dostosowania, opinie o uczniu i ochrona małoletnich.":
    "Needs assessments, education plans, adjustments, reports on pupils and safeguarding.",
  "Dla uczniów": "For pupils",
  "Prośby do nauczycieli, konkursy, samorząd uczniowski i wolontariat.":
    "Requests to teachers, competitions, pupil council and volunteering.",
  "Organizacja szkoły": "Running the school",
  "Regulaminy, procedury bezpieczeństwa, harmonogramy, plan pracy i ogłoszenia.":
    "Rules, safety procedures, schedules, the school’s plan and notices.",
  "Ocena opisowa (klasy I–III)": "Descriptive assessment (classes 1–3)",
  "Gotowe sformułowania według obszarów edukacji i trzech poziomów osiągnięć.":
    "Ready-made sentences for each area of learning at three levels of achievement.",
  "Pochwały, informacje i uwagi": "Praise, information and concerns",
  "Rzeczowe wpisy o zachowaniu do dziennika lub wiadomości do rodziców.":
    "Factual notes on behaviour for the school records or for messages to parents.",

  // Kinds of document
  Zgody: "Consents",
  Upoważnienia: "Authorisations",
  Usprawiedliwienia: "Absence notes",
  Oświadczenia: "Statements",
  Wnioski: "Applications",
  Zaświadczenia: "Certificates",
  Pisma: "Letters",
  Decyzje: "Decisions",
  Zarządzenia: "Orders",
  Protokoły: "Minutes",
  Uchwały: "Resolutions",
  Regulaminy: "Rules",
  Harmonogramy: "Schedules",
  Plany: "Plans",
  Karty: "Forms",
  Listy: "Lists",
  Procedury: "Procedures",
  "Ocena opisowa": "Descriptive assessment",
  Pochwały: "Praise",
  Informacje: "Information",
  Uwagi: "Concerns",

  // For whom
  Wychowawca: "Form tutor",
  Dyrekcja: "School leaders",
  Specjalista: "Specialist",

  // Counts
  wzór: "template",
  wzory: "templates",
  wzorów: "templates",

  // The page
  "Wzory dokumentów i pism": "Document templates",
  "Gotowe zgody, wnioski i usprawiedliwienia do wypełnienia, wydrukowania lub wysłania do szkoły.":
    "Ready-made consents, applications and absence notes to fill in, print or send to the school.",
  "Gotowe wzory dla szkoły: zgody, wnioski, decyzje, protokoły, regulaminy, pisma do rodziców, ocena opisowa i wpisy o zachowaniu.":
    "Ready-made documents for the school: consents, applications, decisions, minutes, rules, letters to parents, descriptive assessment and notes on behaviour.",
  "Szukaj wzoru": "Find a template",
  "Np. zgoda na wycieczkę, zwolnienie z wf, zaświadczenie":
    "E.g. consent to a trip, exemption from PE, certificate",
  "Tylko wzory dla mojej roli": "Only templates for my role",
  "{p0} {p1} · wyszukiwanie działa także bez polskich znaków. Każdy wzór dostosuj do statutu i procedur swojej szkoły.":
    "{p0} {p1} · found by their English or Polish words, with or without accents. Adapt each to your school’s statute and procedures.",
  "Kategorie wzorów": "Template categories",
  "Rodzaj dokumentu": "Kind of document",
  "Wyniki wyszukiwania": "Search results",
  "Wyniki wyszukiwania w kategorii „{p0}”": "Search results in “{p0}”",
  "Znaleziono {p0} {p1}.": "{p0} {p1} found.",
  "Wczytuję wzory…": "Loading templates…",
  "Nie udało się wczytać wzorów. Sprawdź połączenie i spróbuj ponownie.":
    "The templates could not be loaded. Check your connection and try again.",
  "Brak pasujących wzorów": "No matching templates",
  "Spróbuj innego słowa, np. „zgoda”, „wniosek”, „zaświadczenie” lub „protokół”.":
    "Try another word, such as “consent”, “application”, “certificate” or “minutes”.",
  "W tej kategorii nie ma wzorów dla Twojej roli.":
    "There are no templates for your role in this category.",
  "Nie znaleziono wzoru": "Template not found",
  "Ten wzór nie istnieje lub nie jest dostępny dla Twojej roli.":
    "This template does not exist or is not open to your role.",
  Poufny: "Confidential",
  "Można wysłać": "Can be sent",
  "z podstawą prawną": "with its legal basis",

  // One document
  "Dostosuj do statutu szkoły": "Adapt to the school’s statute",
  "Dokument poufny — tylko dla pracowników szkoły": "Confidential – for school staff only",
  "Podstawa prawna sprawdzona {p0} r.": "Legal basis checked on {p0}",
  "Pola dokumentu": "Document fields",
  "Uzupełnij dane": "Fill in the details",
  "Pola oznaczone gwiazdką są wymagane. Puste pola zostaną wydrukowane jako miejsca do wypełnienia odręcznego. Dane nie są nigdzie zapisywane.":
    "Fields marked with an asterisk are required. Empty fields are printed as spaces to fill in by hand. What you enter is not stored anywhere.",
  "Ten wzór nie ma pól do uzupełnienia.": "This template has no fields to fill in.",
  "Do uzupełnienia: {p0} {p1}.": "Still to fill in: {p0} {p1}.",
  "pole wymagane": "required field",
  "pól wymaganych": "required fields",
  "Przejdź do pierwszego": "Go to the first one",
  "Wyczyść formularz": "Clear the form",
  "Podgląd dokumentu": "Preview of the document",
  "Podstawa prawna i źródła": "Legal basis and sources",
  "Stan prawny sprawdzony {p0} r. Przed użyciem sprawdź aktualne brzmienie przepisów i statut szkoły.":
    "The law was last checked on {p0}. Before use, check its current wording and the school’s statute.",

  // What becomes of it
  "Działania na dokumencie": "Document actions",
  "Drukuj lub zapisz PDF": "Print or save as PDF",
  "Zapisz lub udostępnij": "Save or share",
  "Kopiuj tekst": "Copy the text",
  "Skopiowano treść dokumentu.": "The document’s text has been copied.",
  "Nie udało się skopiować. Zaznacz tekst w podglądzie i skopiuj go ręcznie.":
    "The text could not be copied. Select it in the preview and copy it yourself.",
  "Pobierz plik": "Download the file",
  "Nie udało się zapisać pliku. Spróbuj ponownie.": "The file could not be saved. Try again.",
  "Wyślij jako wiadomość": "Send as a message",
  "Wyślij do grupy": "Send to a group",
  "Uzupełnij wymagane pola przed wysłaniem: {p0}.":
    "Fill in the required fields before sending: {p0}.",
  "Ten dokument jest za długi lub nie może być wysłany jako wiadomość. Wydrukuj go albo zapisz jako plik.":
    "This document is too long or may not be sent as a message. Print it or save it as a file.",
  "Wysłać do całej grupy?": "Send to the whole group?",
  "Ten dokument dotyczy jednej osoby:": "This document is about one person:",
  "Wiadomość do grupy przeczyta każdy jej odbiorca.":
    "Everyone who receives a group message can read it.",
  "Wyślij do jednej osoby": "Send to one person",
  "Opinie o uczniach": "Reports",
};
