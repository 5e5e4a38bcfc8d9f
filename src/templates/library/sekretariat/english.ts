/**
 * Maps the Polish wording of the office templates to English, with the Polish text itself as the
 * key. Titles, descriptions, field labels, select options and the legal note are covered; the
 * letter bodies are not. A key must match its source character for character, including the single
 * ellipsis character in "Cel wydania (do przedłożenia w…)", which is a different entry from "Cel
 * wydania". Rewording a template therefore means changing its key here too, because a lookup with
 * the old key gives undefined although the type promises a string. A label shared by several
 * templates, such as "Data urodzenia ucznia", needs one entry.
 */
export const english: Record<string, string> = {
  // Certificates and confirmations
  "Zaświadczenie o uczęszczaniu do szkoły": "Certificate of school attendance",
  "Potwierdza, że dziecko jest w tym roku szkolnym uczniem szkoły. Wydawane na prośbę rodzica lub pełnoletniego ucznia.":
    "Confirms that the child is on the school’s roll this year. Issued when a parent or an adult pupil asks for it.",
  "Zaświadczenie wydaje się bez zbędnej zwłoki, nie później niż w terminie 7 dni.":
    "The certificate is issued without undue delay, within 7 days at the latest.",
  "Zaświadczenie o kontynuowaniu nauki": "Certificate of continuing education",
  "Podaje, od kiedy uczeń się uczy i kiedy ukończy szkołę. Przydaje się do wniosku o świadczenie lub ulgę.":
    "Says when the pupil started at the school and when they will finish. Useful when applying for a benefit or a discount.",
  "Zaświadczenie o udziale w zajęciach, kole lub konkursie":
    "Certificate of participation in an activity, club or competition",
  "Szkolne potwierdzenie, że uczeń brał udział w zajęciach dodatkowych, wolontariacie lub konkursie.":
    "The school’s own confirmation that a pupil took part in extra activities, volunteering or a competition.",
  "Potwierdzenie obecności rodzica w szkole (dla pracodawcy)":
    "Confirmation of a parent’s visit to school (for the employer)",
  "Potwierdza, w jakich godzinach rodzic był w szkole na zebraniu, konsultacjach lub innym spotkaniu.":
    "Confirms the hours that a parent spent at a parents’ evening or another meeting at school.",
  "Wniosek o wydanie zaświadczenia": "Request for a certificate",
  "Prośba rodzica lub pełnoletniego ucznia do sekretariatu szkoły o zaświadczenie dla wskazanej instytucji.":
    "A parent or an adult pupil asks the school office for a certificate for a named institution.",
  "Potwierdzenie przyjęcia dokumentów": "Receipt for documents",
  "Pokwitowanie dla osoby, która złożyła w sekretariacie wniosek lub dokumenty.":
    "For someone who has handed in an application or documents at the school office.",

  // Letters
  "Informacja dla szkoły obwodowej o przyjęciu ucznia":
    "Letter to the catchment school about a pupil’s admission",
  "Zawiadamia dyrektora szkoły obwodowej, że dziecko z jego obwodu uczy się w innej szkole i spełnia tam obowiązek szkolny.":
    "Tells the head of the catchment school that a child from its area attends another school, as the law requires.",
  "Pismo przewodnie — przekazanie dokumentacji ucznia do innej szkoły":
    "Covering letter for a pupil’s records sent to another school",
  "Towarzyszy dokumentom wysyłanym do szkoły, do której uczeń się przenosi.":
    "Goes with the documents to the school that the pupil is moving to.",
  "Prośba o uzupełnienie dokumentów": "Request for missing documents",
  "Prosi rodzica o brakujący dokument, podpis lub informację w podanym terminie.":
    "Asks a parent for a missing document, signature or piece of information by a set date.",
  "Odpowiedź na wniosek lub zapytanie": "Reply to a request or question",
  "Ogólne pismo z odpowiedzią szkoły na wniosek, prośbę lub pytanie rodzica.":
    "A general letter with the school’s answer to a parent’s application, request or question.",

  // Records and thanks
  "Rejestr wydanych zaświadczeń (karta)": "Register of certificates issued (sheet)",
  "Karta do ręcznego wpisywania zaświadczeń, które szkoła wydała w danym roku szkolnym.":
    "A sheet for noting by hand the certificates issued in a school year.",
  "Podziękowanie dla rodzica, wolontariusza lub partnera szkoły":
    "Thank-you letter to a parent, volunteer or partner of the school",
  "Za pomoc przy uroczystości, zbiórce, wycieczce lub projekcie.":
    "For help with an event, a collection, a trip or a project.",
  "Dyplom uznania (wewnątrzszkolny)": "Certificate of merit (school award)",
  "Wyróżnia ucznia za osiągnięcie lub postawę. Nie jest urzędowym drukiem szkolnym.":
    "Honours a pupil’s achievement or attitude. Not an official school form.",
  "Notatka z rozmowy telefonicznej": "Note of a phone call",
  "Krótki zapis: kto dzwonił, w jakiej sprawie i co ustalono.":
    "A short record of who called, about what, and what was agreed.",
  "Karta obiegowa ucznia odchodzącego ze szkoły": "Leaver’s clearance form",
  "Zbiera potwierdzenia, że uczeń rozliczył się ze szkołą, zanim odbierze swoje dokumenty.":
    "Collects confirmations that a leaving pupil has returned everything, before their documents are released.",

  // Fields
  "Data urodzenia ucznia": "Pupil’s date of birth",
  "Cel wydania (do przedłożenia w…)": "Purpose (to be presented at …)",
  "Uczeń uczy się w szkole od": "Pupil at the school since",
  "Planowany termin ukończenia szkoły": "Expected to finish school",
  "Cel wydania": "Purpose",
  "Nazwa zajęć, koła lub konkursu": "Name of the activity, club or competition",
  "Okres lub termin udziału": "Period or date",
  Osiągnięcia: "Achievements",
  "Rodzaj spotkania": "Kind of meeting",
  "W godzinach": "Hours",
  "Rodzaj zaświadczenia": "Kind of certificate",
  "Cel (instytucja, której zostanie przedłożone)": "Purpose (institution that will receive it)",
  "Liczba egzemplarzy": "Number of copies",
  "Imię i nazwisko składającego": "Full name of the person handing them in",
  "Wykaz przyjętych dokumentów": "Documents received",
  "Nazwa i adres szkoły obwodowej": "Name and address of the catchment school",
  "Nazwa i adres szkoły przyjmującej": "Name and address of the new school",
  "Wykaz przekazywanych dokumentów": "Documents enclosed",
  "Sprawa, której dotyczy pismo": "What the letter is about",
  "Brakujące dokumenty lub informacje": "Missing documents or information",
  "Termin uzupełnienia": "Needed by",
  "Treść odpowiedzi": "Reply",
  "Adresat podziękowania": "Addressee",
  "Za co dziękujemy": "What we are saying thank you for",
  "Za co (osiągnięcie lub postawa)": "For what (achievement or attitude)",
  "Godzina rozmowy": "Time of the call",
  "Rozmówca (imię i nazwisko, rola)": "Caller (full name, role)",
  "Sporządził/-a": "Noted by",
  "ukończenie szkoły": "finishing school",
  "zmiana szkoły": "change of school",
  inny: "other",
};
