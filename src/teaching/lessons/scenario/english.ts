/**
 * Maps the Polish texts of the lesson plan view, the print button and the kinds of lesson to
 * English. The long texts are the activities of the adapted kinds, five for each, in the order
 * practice, review, project, assessment. They repeat the strings in lessonModes.ts letter for
 * letter, so an edit there, even of a comma, needs the same edit of the key here. The mark {p0}
 * takes the place of a value that the view inserts, such as the grades. Printed documents stay in
 * Polish, so headings found only there, such as “Praca domowa (trzy poziomy)”, have no entry.
 */
export const english: Record<string, string> = {
  "Scenariusz lekcji: {p0}": "Lesson plan: {p0}",
  "SCENARIUSZ LEKCJI": "LESSON PLAN",
  MIN: "MIN",
  "Klasy {p0}": "Classes {p0}",
  "Trzy poziomy": "Three levels",
  "Dział: {p0}": "Unit: {p0}",
  "Cele lekcji": "Goals",
  "Kryteria sukcesu": "Success criteria",
  Pomoce: "Teaching aids",
  "Przebieg lekcji": "The lesson, step by step",
  "Propozycje aktywności": "More activities",
  "Karta pracy — dodatkowe zadania": "Worksheet — extra tasks",
  "Praca domowa na trzech poziomach": "Homework on three levels",
  Różnicowanie: "For every pupil",
  "Bez ekranu": "Without screens",
  "Podstawa programowa: {p0}": "Core curriculum: {p0}",
  "Źródła i licencje": "Sources and licences",
  "Domena publiczna": "Public domain",

  "Drukuj scenariusz": "Print the lesson plan",
  "Zapisz scenariusz": "Save the lesson plan",
  "Nie udało się przygotować wydruku.": "The lesson plan could not be prepared for printing.",

  // Kinds of lesson
  "Nowy temat": "New topic",
  Ćwiczenia: "Practice",
  Powtórka: "Revision",
  Diagnoza: "Diagnostic",

  "Przypomnij cel i poproś o jeden przykład zastosowania. Ustal z klasą, po czym poznacie samodzielne rozwiązanie.":
    "Recall the goal and ask for one example of its use. Agree with the class how you will know an independent solution.",
  "Rozwiążcie razem pierwsze zadanie z karty pracy. Zamiast podawać wynik, pytaj o następny krok.":
    "Solve the first worksheet task together. Ask for the next step instead of giving the result.",
  "Uczniowie pracują samodzielnie, potem w parach porównują sposoby. Liczbę zadań dopasuj do tempa; cel zostaje wspólny.":
    "Pupils work alone, then compare their methods in pairs. Fit the number of tasks to their pace; the goal stays the same.",
  "Wybierz dwa różne sposoby rozwiązania. Omów typowy błąd, nie zdradzając, czyj był.":
    "Pick two different methods. Discuss a typical mistake without telling whose it was.",
  "Każdy zapisuje regułę i pytanie, które mu jeszcze zostało. Na tej podstawie wybierz dalszą pracę.":
    "Everyone writes down the rule and a question they still have. Choose what comes next from these.",

  "Zbierz skojarzenia z tematem, bez oceniania. Uczniowie zaznaczają, czego są pewni, a co wymaga powtórki.":
    "Collect what comes to mind about the topic, without grading. Pupils show what they are sure of and what needs another look.",
  "Zbudujcie mapę pojęć wokół trzech słów kluczowych. Powiązania między nimi wyjaśnijcie własnymi przykładami.":
    "Build a concept map around three key words. Explain how they are related, using your own examples.",
  "Rozdziel zadania z karty pracy między pary. Każda para opisuje swój sposób i mówi, kiedy można go użyć.":
    "Share the worksheet tasks out among pairs. Each pair describes its method and says when it can be used.",
  "Wykorzystaj kartkówkę na wybranym poziomie. Najpierw podaj kryteria i czas, a po próbie omów trudne miejsca.":
    "Use the short test of a level you choose. Give the criteria and the time first, and discuss the hard parts afterwards.",
  "Każdy wybiera jedną umiejętność do utrwalenia. Zamiast powtarzać cały zakres, umówcie się na krótkie ćwiczenie.":
    "Everyone picks one skill to strengthen. Agree on a short exercise instead of repeating everything.",

  "Uzgodnij z klasą, co powstanie: plakat, model z papieru, instrukcja albo krótkie wystąpienie. Wybierzcie cel, który zdążycie osiągnąć.":
    "Agree with the class what to make: a poster, a paper model, instructions or a short talk. Choose a goal that you can reach in time.",
  "Zapiszcie kryteria, role, dostępne materiały i plan pracy. Nie używajcie narzędzi, które wymagają nadzoru, jeśli nikt go nie przygotował.":
    "Write down the criteria, roles, materials at hand and a plan. Don’t use tools that need supervision you haven’t arranged.",
  "Zespoły pracują nad swoim dziełem. Pytaj o uzasadnienia i użycie pojęć, notuj, jak uczniowie współpracują i rozumują.":
    "Teams work on their piece. Ask for reasons and for the words of the topic, and note how pupils cooperate and think.",
  "Każdy zespół pokazuje efekt i odnosi go do kryteriów. Inny zespół daje jedną konkretną wskazówkę, co poprawić.":
    "Each team shows its work against the criteria. Another team gives one clear hint for making it better.",
  "Zapiszcie, co się udało, a co trzeba zmienić. Oceniaj proces według zapowiedzianych kryteriów, bez rankingu uczniów.":
    "Write down what went well and what must change. Assess the process by the criteria announced before, without ranking pupils.",

  "Wyjaśnij cel diagnozy i zakres umiejętności. Ustal, czy próba jest bez oceny, a po jej rozpoczęciu nie zmieniaj zasad.":
    "Explain what the diagnosis is for and which skills it covers. Settle whether it is marked, and don’t change the rules once it has begun.",
  "Pokaż zadania, czas i sposób zaznaczania odpowiedzi. Przykład techniczny weź spoza ocenianego zestawu.":
    "Show the tasks, the time and how answers are marked on the sheet. Take the example from outside the test.",
  "Uczniowie samodzielnie rozwiązują wybrane zadania gotowego zestawu, z ustalonymi wcześniej dostosowaniami.":
    "Pupils solve chosen questions of a ready-made test on their own, with the adjustments agreed before.",
  "Zbierz odpowiedzi. Zadania zamknięte porównaj z kluczem nauczyciela, a otwarte oceń według kryteriów po przeczytaniu toku rozumowania.":
    "Collect the answers. Compare multiple-choice answers with the key; assess open ones by the criteria once you have read the reasoning.",
  "Zaplanuj informację zwrotną: co uczeń już umie, nad czym popracuje i jaki jest następny krok. O ocenie decydujesz Ty.":
    "Plan the feedback: what the pupil can do, what to work on and the next step. The grade is up to you.",
};
