/**
 * Maps the Polish texts of the head teacher's templates to English, with the whole Polish text as
 * the key: titles, descriptions, legal notes, labels, hints and options. A lookup succeeds only on
 * an exact match, including dashes, brackets and the final full stop, so a Polish text edited in a
 * template needs the same edit here. A text that several templates share needs just one entry, and
 * the section comments play no part in the lookup. Document bodies have no entries. A translation
 * may add what an English reader lacks: the appeal body's hint also says that the name goes in the
 * genitive.
 */
export const english: Record<string, string> = {
  // Decisions
  "Decyzja zezwalająca na spełnianie obowiązku szkolnego poza szkołą":
    "Decision to allow home education",
  "Zgoda na edukację domową wydawana na wniosek rodziców, z warunkami z Prawa oświatowego i pouczeniem o odwołaniu.":
    "Permission for home education at the parents’ request, with the conditions set by law and the right to appeal.",
  "Decyzja odmawiająca zezwolenia na spełnianie obowiązku szkolnego poza szkołą":
    "Decision to refuse home education",
  "Odmowa zgody na edukację domową, na przykład gdy do wniosku nie dołączono wymaganego oświadczenia lub zobowiązania. Zawiera uzasadnienie i pouczenie o odwołaniu.":
    "Refusal of home education, for example when a required statement or undertaking is missing. Gives reasons and the right to appeal.",
  "Decyzja o zwolnieniu z zajęć wychowania fizycznego lub informatyki":
    "Decision on exemption from PE or computing",
  "Rozstrzyga wniosek poparty opinią lekarza: zwalnia z określonych ćwiczeń albo z całych zajęć.":
    "Decides on a request backed by a doctor’s opinion: exempts the pupil from certain exercises or from all the lessons.",
  "Decyzja o zwolnieniu z nauki drugiego języka obcego":
    "Decision on exemption from a second foreign language",
  "Zwalnia do końca etapu edukacyjnego na podstawie opinii poradni psychologiczno-pedagogicznej lub orzeczenia.":
    "Exempts the pupil until the end of the key stage, based on a counselling centre’s opinion or statement.",
  "Zezwolenie na indywidualny program lub tok nauki":
    "Permission for an individual curriculum or pace of study",
  "Wydawane po pozytywnych opiniach rady pedagogicznej i publicznej poradni; wyznacza nauczyciela – opiekuna.":
    "Given when the teachers’ council and the public counselling centre agree; names a supervising teacher.",
  "Decyzja odmawiająca zezwolenia na indywidualny program lub tok nauki":
    "Decision to refuse an individual curriculum or pace of study",
  "Odmowa zezwolenia, która ma formę decyzji administracyjnej: z uzasadnieniem i pouczeniem o odwołaniu.":
    "A refusal in the form of an administrative decision, with reasons and the right to appeal.",
  "Decyzja o skreśleniu z listy uczniów": "Decision to remove a pupil from the school roll",
  "Tylko w przypadkach określonych w statucie, na podstawie uchwały rady pedagogicznej i po opinii samorządu uczniowskiego. Nie dotyczy ucznia objętego obowiązkiem szkolnym.":
    "Only in the cases that the school’s statute lists, after a resolution of the teachers’ council and the pupil council’s opinion. Not for pupils of compulsory school age.",

  // Orders
  "Zarządzenie w sprawie dodatkowych dni wolnych od zajęć dydaktyczno-wychowawczych":
    "Order on additional days off school",
  "Ustala dodatkowe dni wolne po zasięgnięciu wymaganych opinii. Uczniowie i rodzice dowiadują się o nich do 30 września.":
    "Sets additional days off after the required consultation. Pupils and parents hear of them by 30 September.",
  "W roku szkolnym można ustalić najwyżej 8 dodatkowych dni wolnych w szkole podstawowej, a 10 w liceum ogólnokształcącym i technikum.":
    "A primary school may set at most 8 additional days off in a school year, a general or technical secondary school 10.",
  "Zarządzenie o powołaniu komisji egzaminu klasyfikacyjnego":
    "Order appointing the panel for a classification exam",
  "Powołuje komisję i podaje termin egzaminu uzgodniony z uczniem i jego rodzicami.":
    "Appoints the panel and gives the date agreed with the pupil and the parents.",
  "Zarządzenie o powołaniu komisji egzaminu poprawkowego": "Order appointing the panel for a resit",
  "Egzamin poprawkowy odbywa się w ostatnim tygodniu ferii letnich. Jego termin wyznacza się do dnia zakończenia zajęć.":
    "Resits take place in the last week of the summer holidays. The date is set by the end of classes.",
  "Zarządzenie o powołaniu komisji po zgłoszeniu zastrzeżeń do oceny rocznej":
    "Order appointing a panel after an objection to an annual grade",
  "Komisja przeprowadza sprawdzian albo ustala roczną ocenę zachowania w ciągu 5 dni od zgłoszenia zastrzeżeń.":
    "The panel holds a test or sets the annual behaviour grade within 5 days of the objection.",
  "Zarządzenie w sprawie wprowadzenia regulaminu lub procedury":
    "Order introducing rules or a procedure",
  "Wprowadza regulamin, na przykład świetlicy, biblioteki lub wycieczek, albo procedurę bezpieczeństwa.":
    "Introduces rules, for example for after-school care, the library or trips, or a safety procedure.",
  "Zarządzenie w sprawie dyżurów nauczycieli podczas przerw": "Order on break duty",
  "Harmonogram i zasady dyżurów, dzięki którym uczniowie są na przerwach bezpieczni.":
    "The rota and the rules that keep pupils safe at break.",
  "Zarządzenie o powołaniu zespołu powypadkowego": "Order appointing an accident team",
  "Zespół wyjaśnia okoliczności wypadku ucznia i sporządza protokół według wzoru z rozporządzenia.":
    "The team looks into a pupil’s accident and writes the report on the official form.",
  "Protokół powypadkowy sporządza się w terminie 21 dni od dnia zakończenia postępowania powypadkowego (§ 44a), według wzoru z załącznika nr 1 do rozporządzenia.":
    "The accident report is due within 21 days of the end of the inquiry (§ 44a), on the form in annex 1 to the regulation.",

  // Letters
  "Zawiadomienie rodziców o wypadku ucznia": "Notice to parents of a pupil’s accident",
  "Pisemne potwierdzenie, że rodzice od razu dowiedzieli się o wypadku i o udzielonej pomocy.":
    "Confirms in writing that the parents were told at once of the accident and of the help given.",
  "Informacja dla rodziców o niespełnianiu obowiązku szkolnego":
    "Letter to parents about failure to attend school",
  "Przypomina rodzicom o obowiązku dbania o regularną naukę dziecka, gdy nieusprawiedliwione nieobecności sięgają połowy zajęć w miesiącu.":
    "Reminds parents of their duty to ensure regular attendance when unexcused absences reach half of a month’s lessons.",
  "Niespełnianie obowiązku szkolnego podlega egzekucji w trybie przepisów o postępowaniu egzekucyjnym w administracji.":
    "Failure to attend school is subject to administrative enforcement.",
  "Odpowiedź na skargę lub wniosek rodzica": "Reply to a parent’s complaint or request",
  "Przedstawia wynik sprawy: ustalenia, podjęte działania i dalsze kroki.":
    "Gives the outcome: what was found, what was done and what comes next.",
  "Wyznaczenie kierownika i opiekunów wycieczki": "Appointment of the trip leader and supervisors",
  "Pismo, którym dyrektor wyznacza kierownika i opiekunów spośród pracowników pedagogicznych szkoły.":
    "The head teacher’s letter naming the leader and supervisors from among the teaching staff.",

  // Fields of decisions
  "Strona (imiona i nazwiska rodziców lub pełnoletniego ucznia, adres)":
    "Party (names of the parents or the adult pupil, address)",
  "Adresat (rodzice lub pełnoletni uczeń)": "Addressee (parents or adult pupil)",
  "Organ odwoławczy": "Appeal body",
  "np. Mazowieckiego Kuratora Oświaty": "in the genitive, e.g. Mazowieckiego Kuratora Oświaty",
  "Zakres zwolnienia": "Scope of the exemption",
  "z wykonywania określonych ćwiczeń fizycznych na zajęciach wychowania fizycznego":
    "from certain exercises in PE",
  "z realizacji zajęć wychowania fizycznego": "from PE lessons",
  "z realizacji zajęć informatyki": "from computing lessons",
  "Ćwiczenia objęte zwolnieniem (jeśli dotyczy)": "Exercises covered by the exemption (if any)",
  "Opinia lub orzeczenie (numer i data)": "Opinion or statement (number and date)",
  Forma: "Form",
  "Zajęcia edukacyjne": "Subjects",
  "Okres obowiązywania": "Period of validity",
  "Numer i data uchwały rady pedagogicznej":
    "Number and date of the teachers’ council’s resolution",
  "Data opinii samorządu uczniowskiego": "Date of the pupil council’s opinion",
  "Przepis statutu (przypadek skreślenia)": "Provision of the statute (grounds for removal)",

  // Fields of orders
  "Daty dodatkowych dni wolnych": "Dates of the additional days off",
  "Zasięgnięte opinie (organ i data)": "Opinions obtained (body and date)",
  "Organizacja zajęć opiekuńczych w te dni": "Childcare arrangements on these days",
  "Przewodniczący komisji": "Chair of the panel",
  "Członkowie komisji": "Panel members",
  "Przewodniczący (dyrektor lub wyznaczony nauczyciel)":
    "Chair (head teacher or appointed teacher)",
  "Nauczyciel prowadzący dane zajęcia": "Teacher of the subject",
  "Nauczyciel takich samych lub pokrewnych zajęć": "Teacher of the same or a related subject",
  "Termin posiedzenia lub sprawdzianu": "Date of the meeting or test",
  "Nazwa regulaminu lub procedury": "Name of the rules or procedure",
  "Dokument, który traci moc": "Document that it replaces",
  "Harmonogram obowiązuje od": "Rota in force from",
  "Najważniejsze zasady pełnienia dyżurów": "Main rules of break duty",
  "Data i miejsce zdarzenia": "Date and place of the incident",

  // Fields of letters
  "Data, godzina i miejsce zdarzenia": "Date, time and place of the incident",
  "Krótki opis zdarzenia i udzielonej pomocy":
    "Short description of the incident and the help given",
  "Osoba do kontaktu w szkole": "Contact person at school",
  "Miesiąc (okres), którego dotyczy pismo": "Month (period) that the letter concerns",
  "Udział nieusprawiedliwionych nieobecności (%)": "Share of unexcused absences (%)",
  "Termin kontaktu ze szkołą": "Contact the school by",
  "Data skargi lub wniosku": "Date of the complaint or request",
  "Podjęte lub planowane działania": "Steps taken or planned",
  "Opiekunowie wycieczki": "Trip supervisors",
};
