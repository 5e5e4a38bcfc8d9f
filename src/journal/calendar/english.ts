export const english: Record<string, string> = {
  "Kalendarz roku szkolnego": "School calendar",
  "ROK SZKOLNY {p0}": "SCHOOL YEAR {p0}",
  "Święta, przerwy, ferie i egzaminy z kalendarza krajowego są zaznaczone w planie tygodnia. Dni wolne ustalane przez dyrektora szkoły dodaje szkoła w kalendarzu wydarzeń.":
    "Public holidays, school breaks and exams from the national calendar are marked in the weekly timetable. Days off set by the head are added by the school to its calendar of events.",
  "Najbliższe terminy": "Coming up",
  "Ferie zimowe 2027 — województwo {p0}": "Winter break 2027 in the {p0} voivodeship",
  "Ferie zimowe 2027 według województw": "Winter break 2027 by voivodeship",
  "Cały kalendarz krajowy ({p0} terminów)": "The whole national calendar ({p0} dates)",
  "Ferie · {p0} ({p1} woj.)": "Winter break · {p0} ({p1} voivodeships)",
  "I termin": "period I",
  "II termin": "period II",
  "III termin": "period III",
  wolne: "day off",

  // Entries
  "Rozpoczęcie roku szkolnego 2026/2027": "Start of the 2026/2027 school year",
  "Dzień Edukacji Narodowej": "National Education Day",
  "Wszystkich Świętych": "All Saints’ Day",
  "Narodowe Święto Niepodległości": "Independence Day",
  "Zimowa przerwa świąteczna": "Christmas break",
  "Wigilia Bożego Narodzenia": "Christmas Eve",
  "Boże Narodzenie": "Christmas",
  "Nowy Rok": "New Year’s Day",
  "Święto Trzech Króli": "Epiphany",
  "Ferie zimowe — {p0}": "Winter break — {p0}",
  "Wiosenna przerwa świąteczna": "Easter break",
  Wielkanoc: "Easter",
  "Święto Pracy": "Labour Day",
  "Święto Narodowe Trzeciego Maja": "Constitution Day",
  "Egzamin ósmoklasisty — język polski": "Class 8 exam — Polish",
  "Egzamin ósmoklasisty — matematyka": "Class 8 exam — mathematics",
  "Egzamin ósmoklasisty — język obcy nowożytny": "Class 8 exam — modern foreign language",
  "Zesłanie Ducha Świętego (Zielone Świątki)": "Pentecost",
  "Boże Ciało": "Corpus Christi",
  "Dzień Dziecka": "Children’s Day",
  "Egzamin ósmoklasisty — termin dodatkowy": "Class 8 exam — additional dates",
  "Zakończenie zajęć dydaktyczno-wychowawczych": "Last day of lessons",
  "Wyniki egzaminu ósmoklasisty": "Class 8 exam results",
  "Ferie letnie (wakacje)": "Summer holidays",
  "Wniebowzięcie Najświętszej Maryi Panny": "Assumption of Mary",

  // Notes on entries
  "Zajęcia rozpoczynają się w pierwszym powszednim dniu września (rozporządzenie w sprawie organizacji roku szkolnego); 1 września 2026 r. to wtorek.":
    "Lessons start on the first weekday of September (regulation on the organisation of the school year); 1 September 2026 is a Tuesday.",
  "Art. 74 Karty Nauczyciela: dzień wolny od zajęć lekcyjnych (nie jest dniem wolnym od pracy); szkoła może organizować zajęcia opiekuńcze.":
    "Article 74 of the Teachers’ Charter: no lessons, though not a day off work; the school may offer childcare.",
  "Przypada w niedzielę.": "Falls on a Sunday.",
  "Środa.": "Wednesday.",
  "Dzień ustawowo wolny od pracy od 2025 r. (nowelizacja Dz.U. 2024 poz. 1965). Czwartek, w trakcie przerwy świątecznej.":
    "A day off work by law since 2025 (amendment, Journal of Laws 2024, item 1965). Thursday, during the Christmas break.",
  "Piątek i sobota.": "Friday and Saturday.",
  "Piątek.": "Friday.",
  "Niedziela Wielkanocna 28 marca i Poniedziałek Wielkanocny 29 marca 2027 r.":
    "Easter Sunday on 28 March and Easter Monday on 29 March 2027.",
  "Sobota — uczniom nie przysługuje dodatkowy dzień wolny; o ewentualnych dniach wolnych od zajęć decyduje dyrektor szkoły.":
    "Saturday — pupils get no extra day off; the head decides about any days without lessons.",
  "Poniedziałek.": "Monday.",
  "Termin główny, poniedziałek, godz. 9:00. Dyrektor może ustalić dzień wolny od zajęć dla pozostałych klas.":
    "Main date, Monday, 9:00. The head may give the other classes the day off.",
  "Termin główny, wtorek, godz. 9:00.": "Main date, Tuesday, 9:00.",
  "Termin główny, środa, godz. 9:00.": "Main date, Wednesday, 9:00.",
  "Niedziela.": "Sunday.",
  "Czwartek. Piątek 28 maja bywa dniem wolnym od zajęć ustalonym przez dyrektora — sprawdź kalendarz szkoły.":
    "Thursday. Heads often make Friday 28 May a day without lessons — check your school’s calendar.",
  "Dzień nauki; szkoły często organizują wydarzenia.":
    "A school day; schools often hold special events.",
  "9 czerwca język polski, 10 czerwca matematyka, 11 czerwca język obcy; godz. 9:00. Dla uczniów, którzy nie mogli przystąpić w terminie głównym.":
    "Polish on 9 June, mathematics on 10 June, foreign language on 11 June; 9:00. For pupils who could not sit the exam on the main dates.",
  "Piątek. Rok szkolny formalnie trwa do 31 sierpnia 2027 r.":
    "Friday. Formally the school year lasts until 31 August 2027.",
  "Termin ogłoszenia wyników i wydania zaświadczeń dla egzaminu z maja i czerwca 2027 r. Potwierdzone w dokumentach CKE z 20.08.2026 (tabelę wyników z pliku PDF odczytaliśmy pośrednio, przez wyszukiwarkę dokumentów komisji, dlatego datę sprawdź jeszcze na stronie CKE).":
    "The day on which the results and certificates of the May and June 2027 exams are issued. Confirmed in the examination board’s documents of 20 August 2026 (we read the table of results in their PDF indirectly, through the board’s document search, so check the date on the board’s website, too).",
  "Niedziela, w czasie wakacji.": "Sunday, during the summer holidays.",

  // Notes
  "Koniec pierwszego okresu (semestru) i terminy klasyfikacji ustala szkoła w statucie — nie ma jednej daty krajowej.":
    "Each school sets the end of the first term and the dates for final grades in its statute — there is no single national date.",
  "Dyrektor szkoły może wyznaczyć dodatkowe dni wolne od zajęć dydaktyczno-wychowawczych (m.in. w dniach egzaminu ósmoklasisty); szkoła zapewnia wtedy zajęcia opiekuńcze.":
    "The head may set additional days without lessons (for example on the days of the class 8 exam); the school then looks after the children.",
  "Ślubowanie klas pierwszych, wywiadówki, dni otwarte i wycieczki planuje każda szkoła samodzielnie.":
    "Every school plans its own welcome for new pupils, parents’ evenings, open days and trips.",
};
