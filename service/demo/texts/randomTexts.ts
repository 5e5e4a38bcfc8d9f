/** Texts of which one is picked at random. The Polish wording must fit girls and boys alike. */
type Variants = readonly [string, ...string[]];

/**
 * The `Variants` type demands at least one text per level, so a level that is left empty fails to
 * compile and index 0 is always there. The levels have different numbers of texts, so pick by the
 * length of the list and not by a fixed count. Verbs about the pupil stay in the present tense or
 * the imperative, such as "Pracujesz", because Polish past forms show gender. The table for
 * submissions has no "fair", so a level from here can't be used there unchecked.
 */
export const gradeFeedback: Record<"strong" | "good" | "fair" | "weak", Variants> = {
  strong: [
    "Pracujesz samodzielnie i dokładnie. Tak trzymaj!",
    "Świetne uzasadnienia. Widać, że rozumiesz temat, a nie uczysz się na pamięć.",
    "Bardzo dobra praca. Spróbuj też zadania dla chętnych.",
  ],
  good: [
    "Dobra, solidna praca. Na koniec sprawdź jeszcze raz swoje odpowiedzi.",
    "Rozumiesz temat. Do poprawy zostały drobne pomyłki.",
    "Dobrze! Kolejny krok to pełne odpowiedzi na pytania.",
  ],
  fair: [
    "Podstawy już są. Powtórz notatkę z tej lekcji i wróć do ćwiczeń.",
    "Zaczynasz dobrze, ale gubisz się w drugiej części. Wróć do notatki z lekcji.",
    "Część odpowiedzi jest niepełna. Następnym razem zacznij od tego, co znasz najlepiej.",
  ],
  weak: [
    "Ten materiał wymaga powtórki. Zapraszam na konsultacje, przejdziemy go razem.",
    "Na razie brakuje podstaw. Umówmy się na poprawę, podpowiem, od czego zacząć.",
  ],
};

/** For sport, art, music and technology, where effort counts more than the result. */
export const practicalFeedback: Record<"strong" | "good" | "fair" | "weak", Variants> = {
  strong: ["Pełne zaangażowanie i pomysł własny. Brawo!", "Pomagasz innym i dbasz o szczegóły."],
  good: ["Dobra praca przez całą lekcję.", "Widać postęp od ostatnich zajęć."],
  fair: ["Dobry początek, zabrakło dokończenia.", "Liczy się każda próba. Ćwicz dalej spokojnie."],
  weak: ["Zabrakło stroju lub materiałów. Umówmy się na uzupełnienie."],
};

/** For submitted assignments. */
export const submissionFeedback: Record<"strong" | "good" | "weak", Variants> = {
  strong: [
    "Bardzo dobra praca: pełna odpowiedź i jasne uzasadnienie. Następny krok: spróbuj znaleźć drugi sposób.",
    "Świetnie! Wszystko jest na miejscu i dobrze się to czyta. Podziel się swoim sposobem z klasą.",
  ],
  good: [
    "Dobry kierunek i większość poprawnie. Dopisz obliczenia lub przykłady, wtedy odpowiedź będzie pełna.",
    "Rozumiesz polecenie. Przeczytaj je jeszcze raz i sprawdź, czego brakuje w drugiej części.",
  ],
  weak: [
    "Dziękuję za pracę. Na razie to dopiero początek odpowiedzi: zajrzyj do notatki z lekcji i dopisz resztę. Mogę otworzyć pracę do poprawy.",
    "Widzę pomysł, ale brakuje rozwiązania. Przyjdź na konsultacje, zaczniemy razem.",
  ],
};

/**
 * These are written in the voice of a parent. They say "dziecko" or "we" and give no name, gender
 * or date, so each one fits whichever pupil and day it lands on.
 */
export const excuseReasons: Variants = [
  "Gorączka i ból gardła. Jesteśmy po wizycie u lekarza.",
  "Wizyta kontrolna u ortodonty w innym mieście.",
  "Ważna uroczystość rodzinna. Lekcje uzupełnimy w domu.",
  "Ból brzucha od rana, dziecko zostało w domu.",
  "Badania w poradni, termin wyznaczony pół roku temu.",
];

/**
 * The notes name no subject, so they suit a lesson of any kind. `Variants` doesn't require
 * distinct entries: in a uniform pick from these six, a text listed twice has two chances in six.
 */
export const lessonNotes: Variants = [
  "Zadanie domowe: ćwiczenia 1–3.",
  "",
  "Na następną lekcję proszę powtórzyć notatkę.",
  "",
  "",
  "Praca w parach. Dokończymy na kolejnej lekcji.",
];
