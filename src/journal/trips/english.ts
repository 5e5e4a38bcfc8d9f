export const english: Record<string, string> = {
  "POZA SZKOLNĄ ŁAWKĄ": "OUT AND ABOUT",
  "Wycieczki.": "Trips.",
  "Wspólne doświadczenia.": "Shared experiences.",
  "Przeczytaj plan i podejmij decyzję o udziale każdego dziecka. Zmiany organizatora wymagają ponownego potwierdzenia.":
    "Read the plan and decide for each of your children. If the organiser changes it, you will be asked to confirm again.",
  "Zaplanuj wyjazd, przekaż informacje opiekunom i sprawdź decyzje. Lista aktualizuje się w otwartej aplikacji.":
    "Plan a trip, tell the parents and see what they have decided. The list keeps itself up to date.",
  "Sprawdź plan wyjazdu i najważniejsze informacje od organizatora.":
    "See the plan of the trip and what the organiser wants you to know.",
  "Zaplanuj wycieczkę": "Plan a trip",
  "Zakres wycieczek": "Which trips",
  Nadchodzące: "Upcoming",
  "Oczekujące decyzje": "Awaiting parents",
  "Klasa wycieczki": "Class of the trip",
  Odśwież: "Refresh",
  "Brak wycieczek w tym zakresie": "No trips here",
  "Zaplanuj wycieczkę przyciskiem u góry.": "Plan one with the button at the top.",
  "Nowy wyjazd pojawi się po zapisaniu go przez szkołę.":
    "A new trip will appear as soon as the school has saved it.",

  // One trip
  "· WERSJA {p0}": "· VERSION {p0}",
  "Organizator uzupełni miejsce": "The organiser will add the place",
  "Edytuj {p0}": "Edit {p0}",
  Wyjazd: "Departure",
  Powrót: "Return",
  "Do ustalenia": "To be arranged",
  "Koszt udziału": "Cost",
  "Bez opłaty": "Free",
  Organizator: "Organiser",
  "Organizator nie zbiera zgód przez aplikację. Szczegóły ustal ze szkołą.":
    "The organiser does not collect consents through the app. Please ask the school for details.",
  Odwołana: "Cancelled",
  "Szkoła odwołała tę wycieczkę. Podjęte decyzje opiekunów pozostają w historii.":
    "The school has cancelled this trip. What parents had decided stays in the history.",
  "Zgody opiekunów": "Parents’ consent",
  zgód: "agreed",
  "do decyzji": "undecided",
  "bez zgody": "declined",
  "Oczekuje na decyzję": "Waiting for a decision",
  "Zgoda udzielona": "Consent given",
  "Przeczytaj zmiany i potwierdź ponownie": "Read the changes and confirm again",
  "Moja decyzja": "My decision",
  "Historia decyzji": "Past decisions",
  "Lista uczestników": "List of participants",

  // The decision
  "Decyzja o udziale dziecka": "Is your child going?",
  "wersja {p0}": "version {p0}",
  "· koszt": "· cost",
  "Decyzja dotyczy tej wersji informacji. Po zmianie przez szkołę potrzebne będzie ponowne potwierdzenie. Możesz wycofać zgodę. Decyzje innych uprawnionych opiekunów są widoczne w historii.":
    "Your decision is about this version of the details. If the school changes them, you will be asked to confirm again. You can withdraw your consent. The history also shows what the child’s other parent has decided.",
  "Zapoznałem się z planem, kosztem i warunkami udziału dziecka.":
    "I have read the plan, the cost and the conditions for taking part.",
  "Wyrażam zgodę": "I consent",
  "Nie wyrażam / wycofuję zgodę": "I do not consent / I withdraw my consent",
  "Dokończ poprzednią próbę lub ponownie otwórz decyzję.":
    "Finish your previous attempt, or open the decision again.",
  "Decyzja zapisana i przekazana organizatorowi.":
    "Your decision has been saved and passed on to the organiser.",

  // Past decisions
  "Historia decyzji opiekunów": "What parents have decided",
  "wersja wycieczki {p0} · decyzja {p1}": "trip version {p0} · decision {p1}",
  "wersja wycieczki {p0}": "trip version {p0}",
  "decyzja {p0}": "decision {p0}",
  zgoda: "consent",
  "brak zgody": "no consent",
  "Informacje, których dotyczyła decyzja": "The details that were decided on",
  "Brak decyzji": "No decisions",
  "Historia pojawi się po pierwszej odpowiedzi opiekuna.":
    "They will appear here once the first parent has answered.",

  // The form
  "Nowa wycieczka": "New trip",
  "Zmień informacje o wycieczce": "Change the trip",
  "Nazwa wycieczki": "Name of the trip",
  "Miejsce / punkt zbiórki": "Place / meeting point",
  "Data wyjazdu": "Date of departure",
  "Godzina wyjazdu": "Time of departure",
  "Data powrotu": "Date of return",
  "Godzina powrotu": "Time of return",
  "Koszt udziału (zł)": "Cost (PLN)",
  "Kontakt do organizatora": "Organiser’s contact",
  "Plan, transport i warunki uczestnictwa": "Plan, transport and conditions",
  "Przebieg wyjazdu, godziny, transport, opieka, co zabrać i jak skontaktować się z organizatorem.":
    "What will happen and when, transport, who looks after the pupils, what to bring and how to reach the organiser.",
  "Zbierz decyzję każdego opiekuna w VovazEzozer": "Collect every parent’s decision in VovazEzozer",
  "Termin odpowiedzi": "Answer by",
  "Zmiana podniesie wersję wycieczki. Wcześniejsze zgody będą wymagały ponownego potwierdzenia; szkoła i opiekunowie zachowają historię.":
    "The change gives the trip a new version. Parents will have to confirm the consent they have given; the school and the parents keep the history.",
  "Zapisz i poinformuj klasę": "Save and tell the class",
  "Decyzje, na które czekamy od Ciebie": "Needs your consent",
};
