/**
 * Maps Polish texts of the notes about pupils to English, grouped as praise, information, remarks
 * and field texts. Keys must equal the Polish source exactly, punctuation included: the titles and
 * descriptions passed in information.ts, and the labels and the hint set in pupilNote.ts. The hint
 * beginning "np. lekcja matematyki" therefore has to change in both places at once, or its lookup
 * gives undefined. The statements and closing sentences that make up the body of a note have no
 * entries here, so a new note of this kind needs two entries, one for its title and one for its
 * description.
 */
export const english: Record<string, string> = {
  // Praise
  "Pochwała za zaangażowanie na lekcji": "Praise for taking an active part in class",
  "Za aktywny udział, dobre pytania i starannie wykonane zadania.":
    "For joining in, asking good questions and working with care.",
  "Pochwała za pomoc kolegom i koleżankom": "Praise for helping other pupils",
  "Za życzliwość i bezinteresowne wsparcie w nauce lub w trudnej sytuacji.":
    "For kindness and unselfish support with learning or in a difficult moment.",
  "Pochwała za osiągnięcie w konkursie lub zawodach": "Praise for an achievement in a competition",
  "Gratulacje za udział i wynik w konkursie przedmiotowym lub artystycznym albo w zawodach sportowych.":
    "Congratulations on taking part and on the result in an academic, art or sports competition.",
  "Pochwała za wyraźny postęp w nauce": "Praise for clear progress",
  "Za systematyczną pracę, która widocznie poprawiła wyniki.":
    "For steady work that has visibly improved results.",
  "Pochwała za pracę na rzecz klasy i szkoły": "Praise for service to the class and the school",
  "Za działalność w samorządzie uczniowskim, wolontariat lub pomoc w organizacji wydarzeń.":
    "For work in the pupil council, volunteering or help with events.",
  "Pochwała za wzorową frekwencję i punktualność":
    "Praise for excellent attendance and punctuality",
  "Za obecność na wszystkich zajęciach i przychodzenie na czas w danym okresie.":
    "For being at every lesson, and on time, over a period.",
  "Pochwała za kulturę osobistą": "Praise for good manners",
  "Za uprzejmość, szacunek dla innych i właściwe zachowanie także poza klasą.":
    "For politeness, respect for others and good conduct outside the classroom, too.",
  "Pochwała za projekt lub wystąpienie": "Praise for a project or a talk",
  "Za staranne przygotowanie pracy i odwagę w przedstawieniu jej innym.":
    "For careful preparation and the courage to present the work to others.",
  "Pochwała za aktywność czytelniczą": "Praise for keen reading",
  "Za regularne czytanie i dzielenie się wrażeniami z książek.":
    "For reading regularly and sharing thoughts about books.",

  // Information
  "Informacja o braku pracy domowej": "Note about missing homework",
  "Rzeczowo zawiadamia rodziców o niewykonanym zadaniu i terminie jego uzupełnienia.":
    "Tells parents plainly what was not done and when it can be made up.",
  "Informacja o nieprzygotowaniu do zajęć": "Note about not being ready for lessons",
  "Gdy na lekcji zabrakło zeszytu, podręcznika, przyborów lub stroju sportowego.":
    "When an exercise book, a textbook, equipment or PE kit was missing.",
  "Informacja o powtarzających się spóźnieniach": "Note about repeated lateness",
  "Gdy uczeń często przychodzi po dzwonku na pierwszą lub kolejne lekcje.":
    "When a pupil often arrives after the bell, for the first lesson or later ones.",
  "Informacja o zaległościach do uzupełnienia": "Note about work to catch up on",
  "Podaje rodzicom, które prace lub sprawdziany trzeba nadrobić, i proponuje terminy.":
    "Tells parents which work or tests are outstanding and suggests dates.",
  "Informacja o złym samopoczuciu dziecka w szkole": "Note about a child feeling unwell at school",
  "Mówi rodzicom, że dziecko źle się poczuło, i co zrobiła szkoła.":
    "Tells parents that their child felt unwell and what the school did.",
  "Informacja o poprawie zachowania": "Note about improved behaviour",
  "Dobra wiadomość dla rodziców po wcześniejszych trudnościach.":
    "Good news for parents after earlier difficulties.",
  "Informacja z prośbą o kontakt z wychowawcą": "Request to contact the form tutor",
  "Krótkie zaproszenie do rozmowy lub na spotkanie, bez podawania szczegółów w treści.":
    "A short invitation to talk or meet, with no details in the text.",

  // Remarks
  "Uwaga dotycząca przeszkadzania w prowadzeniu zajęć": "Concern about disrupting lessons",
  "Rzeczowy opis zachowania, które utrudniało pracę klasie i nauczycielowi.":
    "A factual account of behaviour that made work hard for the class and the teacher.",
  "Uwaga dotycząca korzystania z telefonu": "Concern about phone use",
  "Gdy uczeń używał na lekcji telefonu albo innego urządzenia wbrew zasadom ze statutu.":
    "When a pupil used a phone or another device in a lesson, against the rules in the school’s statute.",
  "Uwaga dotycząca niewłaściwego słownictwa": "Concern about inappropriate language",
  "Gdy uczeń użył wobec innych wulgarnych lub obraźliwych słów.":
    "When a pupil swore at others or insulted them.",
  "Uwaga dotycząca zachowania zagrażającego bezpieczeństwu": "Concern about unsafe behaviour",
  "Bójka, bieganie po schodach lub inne zachowanie, które mogło narazić ucznia albo innych na niebezpieczeństwo.":
    "Fighting, running on the stairs or anything else that may have put the pupil or others in danger.",
  "Uwaga dotycząca niszczenia mienia": "Concern about damage to property",
  "Gdy uczeń uszkodził wyposażenie szkoły lub cudze rzeczy.":
    "When a pupil damaged school equipment or other people’s belongings.",
  "Uwaga dotycząca niewykonywania poleceń": "Concern about not following instructions",
  "Gdy uczeń odmówił zrobienia tego, o co prosił nauczyciel lub inny pracownik szkoły.":
    "When a pupil refused to do what a teacher or another member of staff asked.",
  "Uwaga dotycząca zachowania wobec rówieśników": "Concern about behaviour towards other pupils",
  "Gdy uczeń wyśmiewał lub wykluczał innych albo ranił ich w inny sposób.":
    "When a pupil mocked others, left them out or hurt them in another way.",
  "Uwaga dotycząca samowolnego opuszczenia zajęć": "Concern about leaving without permission",
  "Gdy uczeń bez pozwolenia wyszedł z lekcji lub poza teren szkoły.":
    "When a pupil walked out of a lesson or off the school grounds.",
  "Uwaga dotycząca niesamodzielnej pracy": "Concern about cheating",
  "Gdy uczeń korzystał z niedozwolonych pomocy na sprawdzianie lub kartkówce.":
    "When a pupil used forbidden aids in a test.",

  // Fields
  "Data zdarzenia": "Date of the event",
  Okoliczności: "Circumstances",
  "np. lekcja matematyki, przerwa, wycieczka do muzeum":
    "e.g. a maths lesson, break time, a trip to a museum",
  "Szczegóły (opcjonalnie)": "Details (optional)",
};
