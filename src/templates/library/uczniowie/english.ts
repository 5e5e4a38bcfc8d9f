/**
 * Maps Polish texts of the pupil templates to their English wording. The key is the whole Polish
 * sentence, so the titles and descriptions in requests.ts are matched character for character, and
 * so are field labels such as "Nazwa pracy", which gives "Name of the work". Rewording a Polish
 * text there means changing its key here in the same step, because a lookup with the new wording
 * gives undefined although the type promises a string. Message bodies and search keywords from
 * requests.ts have no entries. A one-word key such as Nagrody needs no quotes and is still an
 * ordinary string key.
 */
export const english: Record<string, string> = {
  // Requests to a teacher
  "Prośba ucznia o termin poprawy sprawdzianu lub kartkówki": "Request to retake a test",
  "Gdy możliwa jest poprawa oceny: krótka wiadomość do nauczyciela, zgodna z zasadami oceniania z danego przedmiotu.":
    "A short message to a teacher when you want to improve a grade, as the subject’s assessment rules allow.",
  "Prośba ucznia o przełożenie terminu oddania pracy": "Request for a later deadline",
  "Gdy z ważnego powodu potrzebujesz więcej czasu na pracę domową, referat lub projekt.":
    "When you have a good reason to need more time for homework, a talk or a project.",
  "Prośba ucznia o konsultację lub wyjaśnienie tematu": "Request for help with a topic",
  "Gdy przed sprawdzianem lub po nieobecności chcesz o coś dopytać albo umówić się na krótką rozmowę.":
    "When you have questions before a test or after an absence, or would like a short meeting.",

  // Competitions, pupil council and volunteering
  "Zgłoszenie ucznia do konkursu szkolnego": "Entry for a school competition",
  "Karta z danymi uczestnika, kategorią lub tytułem pracy i potwierdzeniem, że uczeń zna regulamin.":
    "A form with the entrant’s details, the category or title of the work, and confirmation that the pupil knows the rules.",
  "Regulamin konkursu szkolnego": "Rules of a school competition",
  "Cele, uczestnicy, przebieg, kryteria oceny, jury, nagrody i zasady publikowania wyników.":
    "Aims, entrants, stages, judging criteria, jury, prizes and how the results are published.",
  "Regulamin wyborów do samorządu uczniowskiego": "Rules of the pupil council election",
  "Zgłaszanie kandydatów, kampania, głosowanie i ogłoszenie wyników wyborów równych, tajnych i powszechnych.":
    "Candidates, campaign, voting and results of an equal and secret election in which every pupil may vote.",
  "Zgłoszenie kandydata do samorządu uczniowskiego": "Standing for the pupil council",
  "Karta kandydata z krótkim programem i miejscem na podpisy osób, które go popierają.":
    "A candidate’s form with a short manifesto and room for supporters’ signatures.",
  "Plan pracy samorządu uczniowskiego": "Pupil council’s plan for the year",
  "Wydarzenia i akcje na cały rok szkolny, z terminami i osobami odpowiedzialnymi.":
    "Events and campaigns for the whole school year, with dates and the people in charge.",
  "Zgłoszenie ucznia do szkolnego wolontariatu": "Joining the school’s volunteers",
  "Uczeń pisze, w czym i kiedy chce pomagać. Za niepełnoletniego podpisuje się także rodzic.":
    "The pupil says how and when they would like to help. For a pupil under 18, a parent signs as well.",

  // Absence
  "Usprawiedliwienie nieobecności przez pełnoletniego ucznia":
    "Absence note by a pupil aged 18 or over",
  "Dla ucznia, który ma ukończone 18 lat i sam usprawiedliwia nieobecność, jeżeli pozwala na to statut szkoły.":
    "For pupils who are 18 and explain their own absence, where the school’s statute allows it.",

  // Fields
  "Praca, którą chcę poprawić": "Work that I would like to retake",
  "Nazwa pracy": "Name of the work",
  "Proponowany nowy termin": "Proposed new deadline",
  "Temat lub zadanie, które sprawia trudność": "Topic or task that is difficult",
  "Kategoria lub tytuł pracy": "Category or title of the work",
  "Organizator (nauczyciel, zespół)": "Organiser (teacher, team)",
  "Cele konkursu": "Aims of the competition",
  "Uczestnicy (klasy)": "Entrants (classes)",
  "Przebieg i zasady (etapy, forma pracy)": "Stages and rules (form of the work)",
  "Termin składania prac": "Deadline for entries",
  "Kryteria oceny": "Judging criteria",
  "Skład jury": "Members of the jury",
  Nagrody: "Prizes",
  "Termin i sposób ogłoszenia wyników": "When and how the results are announced",
  "Termin zgłaszania kandydatów": "Deadline for candidates",
  "Termin głosowania": "Date of the vote",
  "Szkolna komisja wyborcza (skład)": "Members of the election committee",
  "Opiekun samorządu uczniowskiego": "Teacher in charge of the pupil council",
  "Funkcja, na którą kandyduję": "Position that I am standing for",
  "Mój program (najważniejsze pomysły)": "My manifesto (main ideas)",
  "Cele samorządu na rok szkolny": "Aims of the pupil council for the school year",
  "Działania (miesiąc — działanie — odpowiedzialni)": "Activities (month — activity — in charge)",
  "Czym chcę się zajmować": "What I would like to do",
  "Kiedy mogę pomagać": "When I can help",
};
