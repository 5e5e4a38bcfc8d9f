/**
 * Maps Polish texts of the applications to English: titles, descriptions, notes, field labels and
 * the answers to choose from, so that "nie" gives "no". Keys must match the source character for
 * character, including the „ ” quotation marks and the en dash in "Proponowany nauczyciel –
 * opiekun"; a hyphen there would be a different key, and its lookup would give undefined. Short
 * answers such as "tak" have one translation wherever they occur, since a key can appear only
 * once. Some texts state conditions, such as "2 dni robocze" or "klasy IV", so a changed rule has
 * to be updated in both key and value.
 */
export const english: Record<string, string> = {
  // Exemptions and choices
  "Wniosek o zwolnienie z wykonywania określonych ćwiczeń na wychowaniu fizycznym":
    "Application for exemption from certain exercises in PE",
  "Uczeń chodzi na lekcje, ale nie wykonuje ćwiczeń wskazanych w opinii lekarza, przez czas w niej określony.":
    "The pupil attends PE but leaves out the exercises that the doctor’s opinion names, for as long as it says.",
  "Wniosek o zwolnienie z realizacji zajęć wychowania fizycznego lub informatyki":
    "Application for exemption from PE or computing lessons",
  "Gdy według opinii lekarza uczeń nie może uczestniczyć w zajęciach. Jeżeli nie da się ustalić oceny, zamiast niej wpisuje się „zwolniony” lub „zwolniona”.":
    "When a doctor’s opinion says that the pupil can’t take part. Where no grade can be set, the record says “exempt” instead.",
  "Wniosek o zwolnienie z nauki drugiego języka obcego":
    "Application for exemption from a second foreign language",
  "Na podstawie opinii poradni lub orzeczenia o potrzebie kształcenia specjalnego. Zwolnienie obowiązuje do końca etapu edukacyjnego.":
    "Based on a counselling centre’s opinion or a statement of special educational needs. Lasts until the end of the key stage.",
  "Deklaracja udziału w lekcjach religii lub etyki": "Choice of religion or ethics lessons",
  "Pisemne życzenie rodziców, a w szkole ponadpodstawowej także ucznia. W następnych latach nie trzeba go ponawiać.":
    "The written wish of the parents or, in a secondary school, also of the pupil. It need not be repeated in later years.",
  "Oświadczenie nie musi być ponawiane w kolejnym roku szkolnym, ale może zostać zmienione.":
    "The statement need not be repeated in the next school year, but it can be changed.",
  "Zmiana deklaracji udziału w lekcjach religii lub etyki":
    "Change of choice: religion or ethics lessons",
  "Rezygnacja, czyli zwolnienie z religii lub etyki, albo zamiana jednych zajęć na drugie od podanego dnia.":
    "Leaves religion or ethics, or swaps one for the other, from a given day.",
  "Rezygnacja z udziału w zajęciach „Edukacja zdrowotna – zdrowie seksualne”":
    "Withdrawal from “Health education: sexual health”",
  "Składają ją na piśmie rodzice niepełnoletniego ucznia albo pełnoletni uczeń. Dotyczy zajęć prowadzonych od roku szkolnego 2026/2027.":
    "Made in writing by the parents of a pupil under 18 or by an adult pupil. For lessons held from the school year 2026/2027.",
  "Zajęcia nie podlegają ocenie i nie wpływają na promocję ani ukończenie szkoły.":
    "The lessons are not graded and do not affect moving up a year or finishing school.",

  // Ways of learning
  "Wniosek o zezwolenie na indywidualny program lub tok nauki":
    "Application for an individual curriculum or pace of study",
  "Dla ucznia szczególnie uzdolnionego. Dyrektor zasięga opinii rady pedagogicznej i poradni.":
    "For a particularly gifted pupil. The head teacher consults the teachers’ council and the counselling centre.",
  "Wniosek o zezwolenie na spełnianie obowiązku szkolnego poza szkołą (edukacja domowa)":
    "Application for home education",
  "Zawiera wymagane prawem oświadczenie o warunkach nauki i zobowiązanie do corocznych egzaminów klasyfikacyjnych.":
    "Includes what the law requires: a statement on learning conditions and an undertaking to sit classification exams every year.",
  "Wniosek o zorganizowanie indywidualnego nauczania": "Application for individual teaching",
  "Dla ucznia, któremu stan zdrowia uniemożliwia lub znacznie utrudnia chodzenie do szkoły. Wymaga orzeczenia publicznej poradni.":
    "For a pupil whose health makes it impossible or very hard to attend school. Needs a public counselling centre’s statement.",

  // Grades and exams
  "Wniosek o egzamin klasyfikacyjny": "Application for a classification exam",
  "Dla ucznia nieklasyfikowanego z powodu nieobecności. Gdy nie były usprawiedliwione, zgodę wyraża rada pedagogiczna.":
    "For a pupil who has no grade because of absence. If the absence was unexcused, the teachers’ council must agree.",
  "Deklaracja przystąpienia do egzaminu poprawkowego": "Notice of sitting a resit",
  "Potwierdza, że uczeń klasy IV lub starszej przystąpi do poprawki z jednych lub dwóch obowiązkowych zajęć.":
    "Confirms that a pupil in class 4 or above will resit one or two compulsory subjects.",
  "Zastrzeżenia do rocznej oceny klasyfikacyjnej": "Objection to an annual grade",
  "Gdy ocenę ustalono niezgodnie z przepisami. Zastrzeżenia zgłasza się od dnia ustalenia oceny, najpóźniej 2 dni robocze po zakończeniu rocznych zajęć.":
    "When a grade was set against the rules. Can be made from the day the grade is set until 2 working days after the year’s lessons end.",
  "Prośba o uzasadnienie ustalonej oceny": "Request for the reasons for a grade",
  "Nauczyciel wyjaśnia, skąd wzięła się ocena. Sposób przekazania uzasadnienia określa statut szkoły.":
    "The teacher explains how the grade came about. The school’s statute says in what form.",
  "Wniosek o udostępnienie sprawdzonej pracy lub dokumentacji egzaminu":
    "Request to see marked work or exam records",
  "Pozwala obejrzeć ocenioną pracę pisemną albo dokumentację egzaminu klasyfikacyjnego, poprawkowego lub sprawdzianu po zastrzeżeniach.":
    "To look at marked written work, or at the records of a classification exam, a resit or a test after an objection.",
  "Wniosek o ustalenie wyższej niż przewidywana rocznej oceny":
    "Application for an annual grade above the predicted one",
  "Poprawa przewidywanej oceny z zajęć lub zachowania, aby na koniec roku była wyższa. Warunki i termin złożenia określa statut szkoły.":
    "Raises a predicted subject or behaviour grade before the end of the year. The school’s statute sets the conditions and the deadline.",

  // Everyday matters
  "Wniosek o wydanie duplikatu legitymacji szkolnej": "Application for a duplicate pupil ID card",
  "Po utracie lub zniszczeniu legitymacji. Potrzebne są zdjęcie i opłata równa opłacie skarbowej za poświadczenie podpisu.":
    "When the card is lost or damaged. Needs a photo and a fee equal to the stamp duty for certifying a signature.",
  "Wniosek o przyjęcie dziecka na zajęcia świetlicowe": "Application for after-school care",
  "Gdy dziecko potrzebuje opieki ze względu na godziny pracy rodziców lub dojazd do szkoły.":
    "When a child needs care because of the parents’ working hours or the journey to school.",
  "Wniosek o skierowanie do poradni w sprawie opinii o specyficznych trudnościach w uczeniu się":
    "Request for referral: specific learning difficulties",
  "Dla ucznia szkoły ponadpodstawowej. Dyrektor przekazuje wniosek do poradni po zasięgnięciu opinii rady pedagogicznej.":
    "For a secondary school pupil. The head teacher passes it to the counselling centre after hearing the teachers’ council.",
  "Wniosek o dostosowanie wymagań edukacyjnych na podstawie opinii poradni":
    "Request for adjustments based on a counselling centre’s opinion",
  "Rodzic przekazuje szkole opinię lub orzeczenie i prosi o wymagania odpowiednie do potrzeb ucznia.":
    "The parent hands in an opinion or statement and asks for requirements that suit the pupil’s needs.",
  "Wniosek o wypisanie ucznia ze szkoły (zmiana szkoły)":
    "Application to leave the school (change of school)",
  "Przepisanie do innej szkoły, na przykład po przeprowadzce. Wniosek składają rodzice na piśmie.":
    "When a pupil moves to another school, for example after moving house. The parents apply in writing.",

  // Fields of exemptions and choices
  "Ćwiczenia, których dziecko nie może wykonywać": "Exercises that the child can’t do",
  "Okres zwolnienia od": "Exemption starts",
  "Okres zwolnienia do": "Exemption ends",
  "wychowanie fizyczne": "PE",
  informatyka: "computing",
  "Dokument stanowiący podstawę": "Document that supports the application",
  "opinia poradni psychologiczno-pedagogicznej": "counselling centre’s opinion",
  "orzeczenie o potrzebie kształcenia specjalnego": "statement of special educational needs",
  "orzeczenie o potrzebie indywidualnego nauczania":
    "statement of the need for individual teaching",
  "opinia lekarza": "doctor’s opinion",
  "Numer i data dokumentu": "Number and date of the document",
  "Wyznanie (dotyczy nauki religii)": "Denomination (for religion lessons)",
  "Zmiana obowiązuje od": "Change in force from",
  "Nowa decyzja": "New choice",
  "rezygnacja z lekcji religii": "leave religion",
  "rezygnacja z lekcji etyki": "leave ethics",
  "udział w lekcjach religii zamiast etyki": "religion instead of ethics",
  "udział w lekcjach etyki zamiast religii": "ethics instead of religion",
  "rezygnacja z lekcji religii i etyki": "leave religion and ethics",

  // Fields of ways of learning
  "Wnioskowana forma": "Form applied for",
  "Zajęcia edukacyjne, których dotyczy wniosek": "Subjects that the application concerns",
  "Uzasadnienie: uzdolnienia i osiągnięcia ucznia": "Reasons: the pupil’s talents and achievements",
  "Proponowany nauczyciel – opiekun": "Proposed supervising teacher",
  "Rodzaj obowiązku": "Kind of duty",
  "obowiązek szkolny": "compulsory schooling",
  "obowiązek nauki": "compulsory education until 18",
  "Adres zamieszkania dziecka": "Child’s home address",
  "Numer i data orzeczenia": "Number and date of the statement",
  "Poradnia, która wydała orzeczenie": "Counselling centre that issued the statement",
  "Okres wskazany w orzeczeniu": "Period given in the statement",

  // Fields of grades and exams
  "Nieobecność była": "The absence was",
  usprawiedliwiona: "excused",
  "nieusprawiedliwiona (wniosek o zgodę rady pedagogicznej)":
    "unexcused (asking the teachers’ council to agree)",
  "Wskazanie, które przepisy trybu ustalania oceny zostały naruszone":
    "Which rules on setting grades were broken",
  "Ocena, której dotyczy prośba": "Grade in question",
  "Data wystawienia oceny": "Date of the grade",
  "Praca lub dokumentacja, której dotyczy wniosek": "Work or records to be seen",
  "Wniosek dotyczy": "The application concerns",
  "rocznej oceny z zajęć edukacyjnych": "the annual grade in a subject",
  "rocznej oceny zachowania": "the annual behaviour grade",
  "Ocena, o którą uczeń się ubiega": "Grade that the pupil hopes for",

  // Fields of everyday matters
  zgubienie: "loss",
  kradzież: "theft",
  zniszczenie: "damage",
  "Czy uczeń korzysta z mLegitymacji":
    "Does the pupil use the mobile pupil ID card (mLegitymacja)?",
  tak: "yes",
  nie: "no",
  "czas pracy rodziców": "parents’ working hours",
  "organizacja dojazdu do szkoły": "journey to school",
  "inne okoliczności wymagające opieki w szkole": "other reasons for care at school",
  "Planowane godziny pobytu": "Planned hours of care",
  "Informacje ważne dla wychowawcy świetlicy": "Information for the after-school care staff",
  "Ostatni dzień nauki w szkole": "Last day at this school",
  "Nazwa i adres nowej szkoły": "Name and address of the new school",
};
