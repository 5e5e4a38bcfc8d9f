/**
 * Maps Polish texts about pupil support, reports and safeguarding to English, using the full
 * Polish text as the key. Keys must keep their exact punctuation, such as the long dashes and the
 * Polish quotation marks around „Niebieskie Karty”, which need no escaping because they differ
 * from the straight quotes that delimit the string. The English keeps its terms steady:
 * "orzeczenie" is a statement, "poradnia" a counselling centre, and "opinia" an opinion when the
 * centre gives it but a report when teachers write it. WOPFU and IPET stay in Polish so that
 * readers can match them to the documents. New entries should follow the same choices.
 */
export const english: Record<string, string> = {
  // Special educational needs
  "Wielospecjalistyczna ocena poziomu funkcjonowania ucznia (WOPFU) — arkusz":
    "Multi-specialist assessment of a pupil’s needs (WOPFU): form",
  "Arkusz, w którym zespół ocenia potrzeby, mocne strony i trudności ucznia z orzeczeniem oraz zakres wsparcia. Obejmuje obszary wymagane przez rozporządzenie.":
    "The team’s form for assessing the needs, strengths and difficulties of a pupil with a statement, and the support they need. Covers the areas that the regulation requires.",
  "Zespół dokonuje okresowej oceny co najmniej dwa razy w roku szkolnym; rodzice mają prawo uczestniczyć i otrzymują kopię.":
    "The team reviews the assessment at least twice a school year; parents have the right to take part and receive a copy.",
  "ocena przed opracowaniem programu (IPET)": "assessment before the programme (IPET) is written",
  "okresowa ocena (I okres)": "review (first term)",
  "okresowa ocena (koniec roku)": "review (end of year)",
  "Orzeczenie (numer, poradnia, okres)": "Statement (number, counselling centre, period)",
  "Indywidualne potrzeby, mocne strony, predyspozycje, zainteresowania i uzdolnienia":
    "Individual needs, strengths, aptitudes, interests and talents",
  "Zakres i charakter wsparcia nauczycieli, specjalistów lub pomocy nauczyciela":
    "Extent and kind of support from teachers, specialists or a teaching assistant",
  "Przyczyny niepowodzeń lub trudności, bariery i ograniczenia w funkcjonowaniu":
    "Causes of setbacks or difficulties, barriers and limitations",
  "Efekty dotychczasowych działań i ocena efektywności programu":
    "Results so far and how well the programme works",
  "Indywidualny program edukacyjno-terapeutyczny (IPET) — konspekt":
    "Individual education and therapy programme (IPET): outline",
  "Układ programu dla ucznia z orzeczeniem: dostosowania, wspólne działania nauczycieli i specjalistów, formy pomocy, wsparcie rodziców i zajęcia rewalidacyjne.":
    "The structure of the programme for a pupil with a statement: adjustments, joint work of teachers and specialists, forms of support, help for parents and remedial classes.",
  "Program opracowuje zespół nauczycieli i specjalistów po dokonaniu WOPFU, na okres, na jaki wydano orzeczenie.":
    "The team of teachers and specialists writes the programme after the WOPFU assessment, for the period that the statement covers.",
  "Zakres i sposób dostosowania wymagań edukacyjnych, metody i formy pracy":
    "How requirements are adjusted, methods and ways of working",
  "Zintegrowane działania nauczycieli i specjalistów (np. rewalidacja, AAC)":
    "Joint work of teachers and specialists (e.g. remedial work, AAC)",
  "Formy i okres pomocy psychologiczno-pedagogicznej oraz wymiar godzin":
    "Forms, period and hours of learning and wellbeing support",
  "Działania wspierające rodziców i współpraca z poradnią lub innymi podmiotami":
    "Help for parents and work with the counselling centre or others",
  "Zajęcia rewalidacyjne, resocjalizacyjne lub socjoterapeutyczne":
    "Remedial, social rehabilitation or social therapy classes",
  "Zawiadomienie rodziców o spotkaniu zespołu (IPET/WOPFU)":
    "Notice to parents of a support team meeting (IPET/WOPFU)",
  "Podaje rodzicom termin, miejsce i cel spotkania oraz przypomina, że mają prawo w nim uczestniczyć.":
    "Tells parents when, where and why the team meets, and that they have the right to take part.",
  "Termin spotkania": "Date of the meeting",

  // Learning and wellbeing support
  "Informacja dla rodziców o ustalonych formach pomocy psychologiczno-pedagogicznej":
    "Letter to parents about the support arranged for a pupil",
  "Dyrektor pisemnie informuje, jaką pomoc ustalono dla ucznia, na jaki okres i w ilu godzinach tygodniowo.":
    "The head teacher says in writing what support the pupil will have, for how long and for how many hours a week.",
  "Formy pomocy (forma — prowadzący — wymiar godzin)":
    "Forms of support (form — who leads it — hours)",
  "Zgłoszenie potrzeby objęcia ucznia pomocą psychologiczno-pedagogiczną":
    "Referral of a pupil for learning and wellbeing support",
  "Nauczyciel lub wychowawca opisuje dyrektorowi swoje obserwacje i proponuje formy wsparcia.":
    "A teacher or form tutor tells the head teacher what they have observed and suggests support.",
  "Obserwacje (fakty, sytuacje, częstotliwość)": "Observations (facts, situations, how often)",
  "Mocne strony ucznia": "The pupil’s strengths",
  "Proponowane formy wsparcia": "Suggested support",
  "Arkusz dostosowań wymagań na podstawie opinii poradni":
    "Record of adjustments based on a counselling centre’s opinion",
  "Zestawia zalecenia z opinii lub orzeczenia z tym, jak stosuje je każdy nauczyciel na swoich zajęciach.":
    "Sets the recommendations of an opinion or statement beside what each teacher does about them in lessons.",
  "Opinia lub orzeczenie (numer, data, poradnia)":
    "Opinion or statement (number, date, counselling centre)",
  "Zalecenia z dokumentu": "Recommendations in the document",
  "Ocena efektywności udzielanej pomocy psychologiczno-pedagogicznej":
    "Review of how well a pupil’s support works",
  "Podsumowuje zajęcia z uczniem: ich cele, osiągnięte efekty i wnioski do dalszego wsparcia.":
    "Sums up the classes with the pupil: their aims, the results and what should come next.",
  "Cele zajęć": "Aims of the classes",
  "Osiągnięte efekty": "Results",
  "Wnioski i rekomendacje": "Conclusions and recommendations",

  // Reports on a pupil
  "Opinia nauczycieli o uczniu dla poradni psychologiczno-pedagogicznej":
    "Teachers’ report on a pupil for the counselling centre",
  "Opisuje, jak uczeń radzi sobie w szkole, językiem faktów, a nie ocen. Trafia do poradni za wiedzą rodziców.":
    "Describes how the pupil is doing at school, in facts and not in judgements. Sent with the parents’ knowledge.",
  "Funkcjonowanie edukacyjne (mocne strony, trudności)": "Learning (strengths, difficulties)",
  "Funkcjonowanie emocjonalno-społeczne": "Emotional and social development",
  "Udzielana dotąd pomoc i jej efekty": "Support given so far and its results",
  "Pytania do poradni": "Questions for the counselling centre",
  "Informacja o uczniu na wezwanie sądu lub innej uprawnionej instytucji":
    "Information on a pupil at the request of a court or another authority",
  "Fakty o frekwencji, wynikach, zachowaniu i współpracy z rodzicami. Podaje się tylko to, o co pyta wezwanie.":
    "Facts about attendance, results, behaviour and work with the parents. Give only what the summons asks for.",
  "Instytucja i sygnatura sprawy": "Institution and case number",
  "Wyniki w nauce": "Results at school",
  "Zachowanie i relacje (fakty)": "Behaviour and relationships (facts)",
  "Współpraca szkoły z rodzicami": "The school’s work with the parents",

  // Safeguarding
  "Karta interwencji — Standardy Ochrony Małoletnich": "Safeguarding intervention record",
  "Ochrona małoletnich w praktyce: zapis działań, które szkoła podejmuje według swojej procedury, gdy podejrzewa krzywdzenie dziecka.":
    "Safeguarding in practice: a record of what the school does under its own procedure when it suspects that a child is being harmed.",
  "Szkoła stosuje własne standardy ochrony małoletnich i wskazane w nich procedury oraz osoby odpowiedzialne.":
    "The school follows its own child protection standards, with the procedures and responsible persons that they name.",
  "Dziecko (imię i nazwisko, klasa)": "Child (full name, class)",
  "Przyczyna interwencji (fakty, źródło informacji)":
    "Reason for the intervention (facts, source of information)",
  "Podjęte działania (data — działanie — osoba)": "Steps taken (date — step — person)",
  "Zawiadomienia (np. sąd opiekuńczy, policja, procedura „Niebieskie Karty”)":
    "Notifications (e.g. family court, police, the Blue Card procedure)",
  "Spotkania z opiekunami dziecka": "Meetings with the child’s parents or guardians",
  "Osoba prowadząca interwencję": "Person leading the intervention",
  "Plan wsparcia małoletniego po interwencji": "Support plan for a child after an intervention",
  "Ustala, co zapewni dziecku bezpieczeństwo i wsparcie, gdy krzywdzenie wyszło na jaw.":
    "Sets out what will keep a child safe and supported once harm has come to light.",
  "Działania zapewniające bezpieczeństwo": "Steps to keep the child safe",
  "Formy wsparcia w szkole": "Support at school",
  "Współpraca z instytucjami": "Work with other agencies",
  "Termin przeglądu planu": "Plan to be reviewed on",
  "Osoba odpowiedzialna": "Person responsible",
  "Notatka specjalisty ze spotkania z uczniem lub rodzicem":
    "Specialist’s note of a meeting with a pupil or parent",
  "Zapis celu, przebiegu i ustaleń spotkania, bez treści, które nie są potrzebne w dalszej pracy.":
    "A record of the meeting’s purpose, course and outcome, without anything that further work doesn’t need.",
  "Uczestnicy spotkania": "Who took part",
  "Ustalenia i zalecenia": "What was agreed and recommended",
  "Kolejne spotkanie": "Next meeting",
  "Specjalista (imię, nazwisko, funkcja)": "Specialist (full name, role)",
};
