/**
 * Maps Polish interface texts to English, using the Polish text itself as the key. It covers
 * titles, descriptions, field labels, hints, select options and legal notes, so a lookup needs no
 * separate ids, only the exact string that a template holds. The section comments group entries by
 * subject for people; their order has no effect on a lookup. The bodies of the consent letters
 * have no entries here, so this map gives English words for finding and filling in a form, not for
 * the letter that gets signed.
 */
export const english: Record<string, string> = {
  // Consents
  "Zgoda na udział dziecka w wycieczce jednodniowej": "Consent to a day trip",
  "Pisemna zgoda na wycieczkę bez noclegu, z godziną zbiórki i powrotu oraz informacjami o zdrowiu. Każda wycieczka wymaga osobnej zgody.":
    "Written consent to a trip without an overnight stay, with the times of meeting and return and health information. Each trip needs its own consent.",
  "Zgoda na udział dziecka w wycieczce wielodniowej (z noclegiem)": "Consent to a residential trip",
  "Zgoda na wycieczkę z noclegiem: wyjazd i powrót, zakwaterowanie, kontakt, gdy trwa wycieczka, oraz informacje o zdrowiu, diecie i lekach.":
    "For trips with an overnight stay: dates, accommodation, contact during the trip, health, diet and medicines.",
  "Zgoda na krótkie wyjścia w obrębie miejscowości w roku szkolnym":
    "Consent to local outings during the school year",
  "Jedna zgoda na wszystkie wyjścia podczas lekcji, na przykład do biblioteki, kina, teatru lub parku. Szkoła zapowiada każde z nich.":
    "One consent for all outings in lesson time, for example to the library, cinema, theatre or park. The school announces each of them.",
  "Zgoda na rozpowszechnianie wizerunku dziecka": "Consent to the use of photos and videos",
  "Rodzic wybiera, gdzie szkoła może publikować wizerunek dziecka, czyli zdjęcia i nagrania. Zgodę można w każdej chwili wycofać.":
    "The parent chooses where the school may publish the child’s image, in photos and videos. Consent can be withdrawn at any time.",
  "Zgoda na publikację prac dziecka z imieniem i nazwiskiem":
    "Consent to publish a child’s work with their name",
  "Pozwala pokazywać podpisane prace plastyczne, teksty i projekty dziecka na wystawach, w gazetce i na stronie szkoły.":
    "Lets the school show the child’s signed artwork, writing and projects at exhibitions, in its newsletter and on its website.",
  "Zgoda na udział w zajęciach dodatkowych": "Consent to a club or after-school activity",
  "Zapis na zajęcia dodatkowe po lekcjach, na przykład na koło, z informacją, dokąd dziecko pójdzie po ich zakończeniu.":
    "Signs the child up for a club or another activity after lessons, and says where the child goes afterwards.",
  "Rezygnacja z udziału w zajęciach dodatkowych": "Leaving a club or after-school activity",
  "Informacja, że od podanego dnia dziecko nie będzie chodzić na koło lub inne zajęcia nieobowiązkowe.":
    "Tells the school from which day the child will no longer attend a club or another optional activity.",
  "Zgoda na objęcie dziecka pomocą psychologiczno-pedagogiczną":
    "Consent to learning and wellbeing support",
  "Zgoda na pomoc psychologiczną lub pedagogiczną, którą proponuje szkoła, na przykład zajęcia logopedyczne, wyrównawcze lub rozwijające uzdolnienia.":
    "Accepts what the school has offered, for example speech therapy, catch-up classes or classes for gifted pupils.",
  "Korzystanie z pomocy psychologiczno-pedagogicznej jest dobrowolne i nieodpłatne.":
    "Learning and wellbeing support is voluntary and free of charge.",
  "Zgoda na obserwację i rozpoznanie potrzeb przez specjalistę szkolnego":
    "Consent to an observation by a school specialist",
  "Specjalista obserwuje dziecko podczas zajęć i rozmawia z nim, aby poznać jego potrzeby i zaproponować wsparcie.":
    "The specialist watches the child in lessons and talks to them to learn about their needs and suggest support.",
  "Zgoda na udział w zawodach lub konkursie poza szkołą": "Consent to a competition outside school",
  "Zgoda na zawody, olimpiadę lub konkurs. Obejmuje regulamin oraz dane, które otrzyma organizator.":
    "For sports events, olympiads and contests. Covers the rules and the data that the organiser receives.",
  "Zgoda na kontrolę czystości skóry głowy dziecka": "Consent to head lice checks",
  "Pozwala pielęgniarce szkolnej dyskretnie sprawdzić głowę dziecka, gdy w grupie pojawi się podejrzenie wszawicy.":
    "Lets the school nurse check the child discreetly when head lice are suspected in the group.",
  "Wniosek o umożliwienie przyjmowania leku przez dziecko w szkole":
    "Request for a child to take medicine at school",
  "Podawanie leków podczas zajęć: prośba o ustalenie, jak dziecko przyjmuje lek. Szkoła rozpatruje ją według swojej procedury.":
    "Asks the school to agree how the child takes medicine during the school day. The school follows its own procedure.",

  // Going home
  "Oświadczenie o samodzielnym powrocie dziecka do domu": "Permission for a child to go home alone",
  "Dla rodziców dziecka, które ukończyło 7 lat i w ustalone dni samo wychodzi ze szkoły.":
    "For parents of a child aged 7 or over who leaves school alone on agreed days.",
  "Dziecko w wieku do 7 lat może korzystać z drogi tylko pod opieką osoby, która osiągnęła wiek co najmniej 10 lat.":
    "A child up to the age of 7 may use the road only in the care of a person aged at least 10.",
  "Upoważnienie do odbioru dziecka ze szkoły (na rok szkolny)":
    "Permission to collect a child (for the school year)",
  "Lista osób, które po okazaniu dokumentu tożsamości mogą odbierać dziecko. Tabelę można wypełnić odręcznie.":
    "Lists the people who may collect the child when they show an identity document. The table can be filled in by hand.",
  "Jednorazowe upoważnienie do odbioru dziecka": "One-off permission to collect a child",
  "Gdy w wybranym dniu dziecko ma odebrać osoba spoza stałej listy.":
    "For a day when somebody who is not on the regular list collects the child.",
  "Upoważnienie dla niepełnoletniej osoby do odbioru dziecka":
    "Permission for a minor to collect a child",
  "Dla starszego rodzeństwa lub innej niepełnoletniej osoby, która ma co najmniej 10 lat.":
    "For an older brother or sister, or another person under 18 who is at least 10.",
  "Cofnięcie upoważnienia do odbioru dziecka": "Withdrawal of permission to collect a child",
  "Zawiadamia szkołę, od kiedy wskazana osoba nie może już odbierać dziecka.":
    "Tells the school from which day a person may no longer collect the child.",
  "Upoważnienie do odbioru dokumentów ucznia w sekretariacie":
    "Permission to collect a pupil’s documents",
  "Gdy świadectwo, zaświadczenie lub inny dokument dziecka ma odebrać ktoś inny niż rodzic.":
    "When somebody other than the parent collects a report, certificate or other document from the office.",

  // Absences
  "Usprawiedliwienie nieobecności dziecka": "Absence note",
  "Dla jednego lub kilku dni. Termin i sposób usprawiedliwiania określa statut szkoły.":
    "For one day or several. The school’s statute says how and by when to explain an absence.",
  "Usprawiedliwienie spóźnienia": "Late note",
  "Wyjaśnia, dlaczego dziecko spóźniło się na pierwszą lub kolejną lekcję.":
    "Explains why the child was late for the first or a later lesson.",
  "Prośba o zwolnienie dziecka z części zajęć": "Request to leave school early",
  "Gdy dziecko musi tego dnia wyjść wcześniej. Podaje godzinę i to, kto odbierze dziecko.":
    "When the child has to leave before the end of the day. Gives the time and who collects the child.",
  "Informacja o planowanej dłuższej nieobecności": "Notice of a longer planned absence",
  "Zapowiada wyjazd lub leczenie w trakcie roku szkolnego, aby dziecko wiedziało, jaki materiał ma uzupełnić.":
    "Announces a trip or medical treatment during the school year, so that the child knows what to catch up on.",
  "Prośba o zwolnienie z ćwiczeń na lekcji wychowania fizycznego (jednorazowo)":
    "Request to be excused from PE (one lesson)",
  "Na chwilową niedyspozycję. Dłuższe zwolnienie wymaga opinii lekarza i wniosku do dyrektora.":
    "For a day when the child feels unwell. A longer exemption needs a doctor’s opinion and an application to the head teacher.",

  // Information for the school
  "Informacja rodzica o zdrowiu dziecka istotna dla bezpieczeństwa":
    "Health information for the child’s safety",
  "Alergie, choroby przewlekłe i postępowanie w nagłej sytuacji. Przekaż ją wychowawcy w zamkniętej kopercie.":
    "Allergies, long-term conditions and what to do in an emergency. Hand it to the form tutor in a sealed envelope.",
  "Zgłoszenie zmiany danych kontaktowych rodzica": "Change of a parent’s contact details",
  "Zmiana numeru telefonu, adresu e-mail lub adresu zamieszkania w dokumentacji szkoły.":
    "A new phone number, e-mail or home address for the school’s records.",

  // Fields of trips and activities
  "Cel i miejsce wycieczki": "Purpose and place of the trip",
  "Cel i trasa wycieczki": "Purpose and route of the trip",
  "Data wycieczki": "Date of the trip",
  "Wyjazd (data)": "Departure (date)",
  "Powrót (data)": "Return (date)",
  "Godzina i miejsce zbiórki": "Time and place of meeting",
  "Planowana godzina i miejsce powrotu": "Planned time and place of return",
  "Miejsce zakwaterowania": "Accommodation",
  "Koszt udziału": "Cost",
  "Informacje o zdrowiu ważne w czasie wycieczki": "Health information for the trip",
  "np. choroba lokomocyjna, alergie, przyjmowane leki":
    "e.g. travel sickness, allergies, medicines",
  "Informacje o zdrowiu, diecie i lekach": "Health, diet and medicines",
  "Dzień i godziny zajęć": "Day and times of the activity",
  "Po zajęciach dziecko": "After the activity the child",
  "zostanie odebrane przez rodzica lub osobę upoważnioną":
    "is collected by a parent or an authorised person",
  "wraca samodzielnie (zgodnie ze złożonym oświadczeniem)":
    "goes home alone (as the parent has stated)",
  "przechodzi pod opiekę świetlicy szkolnej": "goes to after-school care",
  "Rezygnacja od dnia": "Leaving from",
  "Przyczyna (opcjonalnie)": "Reason (optional)",
  "Nazwa zawodów lub konkursu": "Name of the competition",
  Organizator: "Organiser",
  "Opiekun z ramienia szkoły": "Member of staff in charge",

  // Fields of support and health
  "zajęcia rozwijające uzdolnienia": "classes for gifted pupils",
  "zajęcia dydaktyczno-wyrównawcze": "catch-up classes",
  "zajęcia korekcyjno-kompensacyjne": "classes for specific learning difficulties",
  "zajęcia logopedyczne": "speech therapy",
  "zajęcia rozwijające kompetencje emocjonalno-społeczne": "emotional and social skills classes",
  "zajęcia rozwijające umiejętności uczenia się": "study skills classes",
  "porady i konsultacje": "advice and consultations",
  "inna forma określona przez szkołę": "another form set by the school",
  "pedagog szkolny": "school counsellor",
  "psycholog szkolny": "school psychologist",
  "pedagog specjalny": "special needs teacher",
  logopeda: "speech therapist",
  "terapeuta pedagogiczny": "learning support therapist",
  "Cel obserwacji (uzgodniony z rodzicem)": "Purpose of the observation (agreed with the parent)",
  "Nazwa leku i dawkowanie według zaleceń lekarza": "Medicine and dose as the doctor prescribed",
  "Pora przyjmowania": "When to take it",
  Sposób: "How",
  "dziecko przyjmuje lek samodzielnie pod nadzorem dorosłego":
    "the child takes it with an adult present",
  "lek podaje osoba przeszkolona zgodnie z procedurą szkoły":
    "a trained person gives it under the school’s procedure",
  "Załączniki (np. zaświadczenie lekarskie)": "Attachments (e.g. a doctor’s note)",
  "Alergie i nietolerancje": "Allergies and intolerances",
  "Choroby przewlekłe i zalecenia": "Long-term conditions and advice",
  "Jak postępować w nagłej sytuacji": "What to do in an emergency",
  "Drugi telefon w nagłej sytuacji": "Second emergency phone number",

  // Fields of going home
  "Dni i godziny samodzielnego wyjścia": "Days and times of leaving alone",
  "np. codziennie po ostatniej lekcji": "e.g. every day after the last lesson",
  "Imię i nazwisko osoby odbierającej": "Full name of the person collecting the child",
  "Imię i nazwisko osoby upoważnionej": "Full name of the authorised person",
  "Imię i nazwisko osoby, której upoważnienie cofam":
    "Full name of the person who may no longer collect the child",
  "Dzień odbioru": "Day of collection",
  "Przybliżona godzina odbioru": "Approximate time of collection",
  "Wiek osoby upoważnionej": "Age of the authorised person",
  "Obowiązuje od dnia": "In force from",
  "Rodzaj dokumentu do odbioru": "Document to be collected",

  // Fields of absences
  choroba: "illness",
  "wizyta lekarska": "doctor’s appointment",
  "ważne sprawy rodzinne": "important family matters",
  "inna przyczyna (opisana poniżej)": "another reason (described below)",
  "Dodatkowe wyjaśnienie": "Further explanation",
  "Dzień spóźnienia": "Day",
  "Lekcja (numer lub godzina)": "Lesson (number or time)",
  "Od godziny lub lekcji": "From which time or lesson",
  "Sposób opuszczenia szkoły": "How the child leaves",
  "dziecko odbierze rodzic": "collected by a parent",
  "dziecko odbierze osoba upoważniona na piśmie": "collected by a person with written permission",
  "dziecko wyjdzie samodzielnie (ukończyło 7 lat)": "leaves alone (aged 7 or over)",
  "Przyczyna nieobecności": "Reason for the absence",
  "Nowe dane (co się zmienia)": "New details (what changes)",
};
