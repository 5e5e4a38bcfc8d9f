/**
 * Pairs the Polish texts of the audience cards and of the fixed parts of the audience pages with
 * their English wording. The Polish text is itself the key, so it must match the source down to
 * dashes and full stops; the record takes any string, and the compiler cannot spot a key that has
 * drifted. `{p0}` marks a part that varies and must stay on both sides: with "For pupils" in lower
 * case, "Features {p0}" reads "Features for pupils". Titles therefore have to work both alone and
 * inside that heading. A repeated key is a type error, so each text has one translation.
 */
export const english: Record<string, string> = {
  "Dla ucznia": "For pupils",
  "Odkrywaj po swojemu": "Discover your own way",
  "Misje, krótkie ćwiczenia i tutor, który pyta, zamiast podawać wynik.":
    "Missions, short exercises and a tutor that asks instead of telling.",
  "Dla nauczyciela": "For teachers",
  "Twórz i prowadź lekcje": "Prepare and teach",
  "Przygotowanie lekcji, dziennik i sprawdziany na jednym biurku.":
    "Lesson preparation, the gradebook and tests, all on one desk.",
  "Dla rodzica": "For parents",
  "Bądź blisko, wspieraj": "Stay close, give support",
  "Oceny, obecność i wiadomości ze szkoły w jednym spokojnym widoku.":
    "Grades, attendance and messages from school in one calm view.",
  "Dla dyrektora": "For heads",
  "Organizuj z jasnym obrazem": "Lead with a clear view",
  "Plan, frekwencja, dokumenty i decyzje całej szkoły pod ręką.":
    "The whole school’s timetable, attendance, documents and decisions, close at hand.",
  "Dla szkoły": "For schools",
  "Połącz szkolny dzień": "Connect the school day",
  "Dziennik, nauka i kontakt z rodzicami na jednej platformie.":
    "The gradebook, learning and contact with parents on one platform.",
  Samorząd: "Local authority",
  "Dla samorządu": "For local authorities",
  "Zaplanuj wspólny pilotaż": "Plan a joint pilot",
  "Wspólny pilotaż dla kilku szkół, z liczbami zbiorczymi zamiast danych uczniów.":
    "A joint pilot for several schools, with totals in place of pupils’ data.",
  Ministerstwo: "Ministry",
  "Dla instytucji edukacyjnych": "For education bodies",
  "Rozmowa o edukacji": "A conversation about education",
  "Otwarta rozmowa o AI w szkole i o tym, co da się uczciwie zmierzyć.":
    "An open conversation about AI in schools, and about what can honestly be measured.",

  // Everybody's overview
  "TWOJA PERSPEKTYWA MA ZNACZENIE": "YOUR POINT OF VIEW MATTERS",
  "Znajdź swoje miejsce": "Find your place",
  "w VovazEzozer.": "in VovazEzozer.",
  "Inne potrzeby. Wspólny cel — lepsze warunki do nauki.":
    "Different needs. One aim: better conditions for learning.",

  // On each audience's page
  "Poznaj funkcje": "See the features",
  "Możliwości {p0}": "Features {p0}",
  "Kliknij funkcję i poznaj jej działanie, zakres oraz warunki korzystania.":
    "Open a feature to see how it works, what it covers and what it needs.",
  "PRAWDZIWE EKRANY": "REAL SCREENS",
  "Tak to wygląda w aplikacji.": "This is how it looks.",
  "Kliknij funkcję, aby zobaczyć ekran na komputerze i w telefonie.":
    "Choose a feature to see its screen on a computer and on a phone.",
  "W PRAKTYCE": "IN PRACTICE",
  "Przykładowy scenariusz": "An example",
  "Twój dzień z VovazEzozer.": "Your day with VovazEzozer.",
  "Od rozmowy do wspólnego działania.": "From a first conversation to working together.",
  "Każdy etap ma swój cel i jasną rolę człowieka.":
    "Each stage has its aim, and people have a clear part in it.",
  "Więcej przestrzeni na to, co ważne.": "More room for what matters.",
  "Poznaj zasady pilotażu.": "See how a pilot works.",
  "Przejdź przez przykład krok po kroku.": "Walk through an example.",
};
